import { StyleSheet, View } from 'react-native';

const chosenBySpace = ['radio', 'checkbox', 'tab', 'option', 'switch'];

/** The toolkit's browser half presses nothing but buttons with the space bar. */
function pressWithSpace(event: KeyboardEvent & { currentTarget: HTMLElement }) {
  const { key, currentTarget } = event;
  if (key !== ' ' || !chosenBySpace.includes(currentTarget.role ?? '')) return;
  event.preventDefault();
  currentTarget.click();
}

const controls = ['button', 'link', ...chosenBySpace].map((role) => `[role=${role}]`).join();

interface Touch {
  control: HTMLElement;
  x: number;
  y: number;
}

const windowOf = (element: Element | null) => element?.closest('dialog, [aria-modal]');

/**
 * On a phone a tap belongs to what the finger was put on. A browser looks anew when the finger leaves, and by then a
 * reply may have moved the page.
 */
function keepTapsInPlace() {
  let touch: Touch | undefined;
  const start = ({ target, clientX, clientY }: PointerEvent) => {
    const control = target instanceof Element && target.closest<HTMLElement>(controls);
    touch = control ? { control, x: clientX, y: clientY } : undefined;
  };
  const end = (event: MouseEvent) => {
    const { target, clientX, clientY, detail } = event;
    // A click of the keyboard or of a script has no finger.
    if (!touch || !event.isTrusted || !detail || !(target instanceof Element)) return;
    const { control, x, y } = touch;
    touch = undefined;
    const isTap = Math.hypot(clientX - x, clientY - y) < 10;
    if (!isTap || !control.isConnected || control.contains(target)) return;
    if (windowOf(control) !== windowOf(document.elementFromPoint(clientX, clientY))) return;
    event.stopPropagation();
    event.preventDefault();
    control.click();
  };
  window.addEventListener('pointerdown', start, true);
  window.addEventListener('click', end, true);
}

if (typeof document !== 'undefined') keepTapsInPlace();

/** The same half knows no touches beyond an edge: an unseen square of a fingertip's size catches them. */
export const useTouchArea = () => ({
  area: <View style={styles.area} />,
  touchArea: { onKeyDown: pressWithSpace } as object,
});

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: 'translate(-50%, -50%)',
  },
});
