import { useRef, useState } from 'react';

import { readOut } from '@/platform/readOut';

import { entriesOf, presentEntry, withDigit, withoutLastDigit, type EntrySize } from './digitEntry';

interface Options extends EntrySize {
  /** Called with everything typed when the last place is filled. */
  onFull?: (typed: string) => void;
}

/** The digits that an investor types on the keypad; the screen hands the result to `PinView` and `DigitKeypad`. */
export function useDigitEntry({ places, times = 1, onFull }: Options) {
  const [typed, setTyped] = useState('');
  const [refusals, setRefusals] = useState(0);
  const latest = useRef('');

  const change = (next: string) => {
    const isFilledNow = next.length > latest.current.length && next.length === places * times;
    latest.current = next;
    setTyped(next);
    if (isFilledNow) onFull?.(next);
  };

  return {
    places,
    typed,
    /** The first entry and its confirmation. */
    entries: entriesOf(typed, places),
    /** What the boxes show. */
    present: presentEntry(typed, { places, times }),
    isFull: typed.length === places * times,
    keyPressed(digit: string) {
      const next = withDigit(latest.current, digit, { places, times });
      if (next === latest.current) readOut(`All ${places} places are full. DEL deletes.`);
      else change(next);
    },
    keyPressedDelete: () => change(withoutLastDigit(latest.current, { places, times })),
    clear: () => change(''),
    /** Counts what was refused; the boxes shake each time. */
    refusals,
    refuse: () => setRefusals((count) => count + 1),
  };
}

export type DigitEntry = ReturnType<typeof useDigitEntry>;
