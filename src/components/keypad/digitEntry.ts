/** Digits typed in a row: one entry of so many places, or the same entry again to confirm it. */
export interface EntrySize {
  places: number;
  times?: 1 | 2;
}

export const withDigit = (typed: string, digit: string, { places, times = 1 }: EntrySize) =>
  typed.length < places * times ? typed + digit : typed;

/** Deleting a confirmation to its beginning starts anew: boxes that look empty hold nothing. */
export const withoutLastDigit = (typed: string, { places, times = 1 }: EntrySize) =>
  times === 2 && typed.length === places + 1 ? '' : typed.slice(0, -1);

export const entriesOf = (typed: string, places: number) => [typed.slice(0, places), typed.slice(places)] as const;

/** The entry that is being typed; a first entry gives way to its confirmation as soon as it is complete. */
export const presentEntry = (typed: string, { places, times = 1 }: EntrySize) =>
  times === 2 && typed.length >= places ? typed.slice(places) : typed;
