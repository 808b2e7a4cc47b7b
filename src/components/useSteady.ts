import { useEffect, useState } from 'react';

/**
 * Whether what is shown has stood there long enough for a person to see that something else lies under the finger now.
 * The first thing shown has replaced nothing.
 */
export function useSteady(shown: string | number | undefined, secondsToSee = 2) {
  const [seen, setSeen] = useState(shown);
  useEffect(() => {
    if (seen === shown) return undefined;
    const timer = setTimeout(() => setSeen(shown), seen === undefined ? 0 : 1000 * secondsToSee);
    return () => clearTimeout(timer);
  }, [seen, shown, secondsToSee]);
  return seen === undefined || seen === shown;
}
