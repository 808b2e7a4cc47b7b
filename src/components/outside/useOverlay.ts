import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';

/** Draws a view above the page until it has called back. Without an answer the investor has turned back. */
export type Ask = <Answer>(draw: (answer: (answer?: Answer) => void) => ReactNode) => Promise<Answer | undefined>;

/**
 * Whatever leads out of a page and back again is one promise: the first answer counts, and a page that closes meanwhile
 * ends it with none. The page draws the first of the two above itself.
 */
export function useOverlay(): readonly [ReactNode, Ask] {
  const [shown, setShown] = useState<ReactNode>(null);
  const present = useRef<() => void>(undefined);
  const isOpen = useRef(true);
  const ask = useCallback<Ask>(
    (draw) =>
      new Promise((resolve) => {
        present.current?.();
        if (!isOpen.current) return resolve(undefined);
        const end: Parameters<typeof draw>[0] = (answer) => {
          if (present.current === end) setShown(null);
          resolve(answer);
        };
        present.current = end;
        setShown(draw(end));
      }),
    [],
  );
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      present.current?.();
    };
  }, []);
  return [shown, ask];
}
