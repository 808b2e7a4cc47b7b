const steps = (columns: number): Record<string, number> =>
  columns === 1
    ? { ArrowUp: -1, ArrowDown: 1 }
    : { ArrowUp: -columns, ArrowDown: columns, ArrowLeft: -1, ArrowRight: 1 };

/** For a view whose options, `columns` of them in a row, the arrow keys walk through. */
export const arrowKeys = (columns = 1): object => ({
  // Text fields keep their keys to themselves, so the keys are caught on their way down.
  onKeyDownCapture(event: KeyboardEvent & { currentTarget: HTMLElement }) {
    const step = steps(columns)[event.key];
    if (!step) return;
    const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="option"], [role="tab"]')];
    const present = options.indexOf(document.activeElement as HTMLElement);
    if (present < 0 && event.key !== 'ArrowDown') return;
    event.preventDefault();
    options[present < 0 ? 0 : present + step]?.focus();
  },
});

/** The role of a view that holds options; the toolkit's list of roles lacks it. */
export const listBox: object = { role: 'listbox' };
