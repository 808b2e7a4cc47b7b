/** Hands back what returns the focus to where it is now. */
export function rememberFocus() {
  const focused = document.activeElement;
  return () => {
    if (focused instanceof HTMLElement) focused.focus();
  };
}
