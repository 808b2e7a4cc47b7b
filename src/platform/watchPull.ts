/*
 * Turns touch and mouse events on a list into pull distances. A press is noted only while the list
 * stands at its top, movement from there goes to `onMove`, and the release goes to `onEnd`. All
 * listeners share one abort signal, which the returned function fires.
 */
import { swallowClick } from './swallowClick';

interface Pull {
  onMove: (distance: number) => void;
  onEnd: (distance: number) => void;
}

/** Reports how far a browser's list is pulled down at its upper end, by touch or by mouse. */
export function watchPull(list: HTMLElement, { onMove, onEnd }: Pull) {
  const watching = new AbortController();
  const { signal } = watching;
  let start: { x: number; y: number } | undefined;
  let distance = 0;

  const begin = ({ clientX: x, clientY: y }: Touch | MouseEvent) => {
    // Some browsers let a list bounce past its top, which makes `scrollTop` negative.
    start = list.scrollTop <= 0 ? { x, y } : undefined;
    distance = 0;
  };

  /** True when the movement belongs to the pull, not to the list or to something that turns sideways. */
  const follow = ({ clientX, clientY }: Touch | MouseEvent) => {
    if (!start) return false;
    const sideways = Math.abs(clientX - start.x);
    const down = clientY - start.y;
    // Under 8 pixels nothing is decided. Once `distance` is set, this test and the next are
    // skipped, so a pull stays a pull.
    if (!distance && Math.max(sideways, Math.abs(down)) < 8) return false;
    if (!distance && sideways > down) {
      start = undefined;
      return false;
    }
    // Zero means that no pull has begun, so a finger that goes back above its start still reports
    // 1.
    distance = Math.max(1, down);
    onMove(distance);
    return true;
  };

  const end = () => {
    if (start && distance) onEnd(distance);
    start = undefined;
  };

  const passive = { signal, passive: true };
  list.addEventListener('touchstart', ({ touches }) => begin(touches[0]!), passive);
  list.addEventListener(
    'touchmove',
    (event) => {
      // Keeps the list from scrolling along; this needs the listener that is not passive.
      if (follow(event.touches[0]!) && event.cancelable) event.preventDefault();
    },
    { signal, passive: false },
  );
  list.addEventListener('touchend', end, passive);
  list.addEventListener('touchcancel', end, passive);

  list.addEventListener('mousedown', (event) => event.button === 0 && begin(event), passive);
  // On the window, so that a mouse which leaves the list is still followed.
  window.addEventListener(
    'mousemove',
    (event) => {
      if (event.buttons && follow(event)) window.getSelection()?.removeAllRanges();
    },
    passive,
  );
  window.addEventListener(
    'mouseup',
    () => {
      // Has to come before `end`, which clears `start`.
      if (start && distance) swallowClick();
      end();
    },
    passive,
  );

  return () => watching.abort();
}
