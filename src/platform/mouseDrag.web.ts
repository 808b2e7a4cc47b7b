import type { ScrollView } from 'react-native';

import type { Drag } from './mouseDrag';
import { swallowClick } from './swallowClick';

/** Lets the mouse pull sideways what a finger would swipe. */
export function watchMouseDrag(scroller: ScrollView, { onStart, onEnd }: Drag) {
  const strip = scroller.getScrollableNode() as unknown as HTMLElement;
  const watching = new AbortController();
  const { signal } = watching;
  let start: { x: number; left: number } | undefined;
  let isDragged = false;

  strip.addEventListener(
    'mousedown',
    ({ button, clientX }) => {
      if (button === 0) start = { x: clientX, left: strip.scrollLeft };
      isDragged = false;
    },
    { signal },
  );
  strip.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  window.addEventListener(
    'mousemove',
    ({ clientX }) => {
      if (!start) return;
      const distance = start.x - clientX;
      if (!isDragged && Math.abs(distance) < 8) return;
      if (!isDragged) onStart();
      isDragged = true;
      window.getSelection()?.removeAllRanges();
      strip.style.scrollSnapType = 'none';
      strip.scrollLeft = start.left + distance;
    },
    { signal },
  );
  window.addEventListener(
    'mouseup',
    ({ clientX }) => {
      if (start && isDragged) {
        swallowClick();
        onEnd(start.left, start.x - clientX);
      }
      start = undefined;
    },
    { signal },
  );
  // While the strip snaps, the browser jumps where the pages are to glide. Only fingers and wheels need it.
  const snap = () => {
    strip.style.scrollSnapType = '';
  };
  strip.addEventListener('touchstart', snap, { signal, passive: true });
  strip.addEventListener('wheel', snap, { signal, passive: true });
  return () => watching.abort();
}
