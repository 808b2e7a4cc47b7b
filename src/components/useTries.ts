import { useEffect, useRef, useState } from 'react';

/** Counts the tries of what a view loads by itself. A lost one is followed by another, each time after a longer rest. */
export function useTries() {
  const [tries, setTries] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const tryAgain = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setTries((count) => count + 1), 2000 * 2 ** tries);
  };
  return [tries, tryAgain] as const;
}
