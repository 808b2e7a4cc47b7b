import { useDigitEntry } from './useDigitEntry';

export const pinLength = 4;

/** A new PIN and its confirmation. */
export function useNewPin({ onFull }: { onFull?: () => void } = {}) {
  const entry = useDigitEntry({ places: pinLength, times: 2, onFull });
  return { ...entry, isConfirming: entry.typed.length >= pinLength };
}
