import { useEffect, useRef } from 'react';

/** The browser does so by itself only where something has been scrolled already, and not every browser does. */
export function useKeptPlace() {
  const ref = useRef<HTMLElement>(null);
  useEffect(() => {
    const above = ref.current!;
    const list = above.parentElement!.parentElement!;
    list.style.overflowAnchor = 'none';
    let height = above.offsetHeight;
    const watching = new ResizeObserver(() => {
      // Behind another screen nothing has a height.
      if (!list.offsetHeight) return;
      list.scrollTop += above.offsetHeight - height;
      height = above.offsetHeight;
    });
    watching.observe(above);
    return () => watching.disconnect();
  }, []);
  return { scroll: {}, above: { ref: ref as never } };
}
