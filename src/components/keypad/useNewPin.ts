import { useState } from 'react';

import { useDigitEntry } from './useDigitEntry';

export const pinLength = 4;

/** A new PIN and its confirmation. */
export function useNewPin({ onFull }: { onFull?: () => void } = {}) {
  const [wasDeleted, setWasDeleted] = useState(false);
  const entry = useDigitEntry({ places: pinLength, times: 2, onFull });
  const typed = entry.typed.length;
  return {
    ...entry,
    /** A PIN whose confirmation was deleted to its beginning may itself be wrong, so it is the one spoken of again. */
    isConfirming: typed > pinLength || (typed === pinLength && !wasDeleted),
    keyPressed(digit: string) {
      setWasDeleted(false);
      entry.keyPressed(digit);
    },
    keyPressedDelete() {
      setWasDeleted(true);
      entry.keyPressedDelete();
    },
  };
}
