import { useEffect, useState } from 'react';

/** What a person needs to see that something else lies under the finger now. */
const secondsToSee = 2;

/** Whether what is shown has stood there long enough to be read. The first thing shown has replaced nothing. */
export function useSteady(shown: string | undefined) {
  const [seen, setSeen] = useState(shown);
  useEffect(() => {
    if (seen === shown) return undefined;
    const timer = setTimeout(() => setSeen(shown), seen === undefined ? 0 : 1000 * secondsToSee);
    return () => clearTimeout(timer);
  }, [seen, shown]);
  return seen === undefined || seen === shown;
}
