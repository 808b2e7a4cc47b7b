/** Each entry in its turn, and after the last the first again. */
export const inTurn = <Item>(list: readonly Item[], place: number) => list[place % list.length]!;

/** A new list with the inserts in front of the element at this position. */
export const mergeArrays = <Item>(list: Item[], inserts: Item[], position: number) =>
  position in list ? [...list.slice(0, position), ...inserts, ...list.slice(position)] : [...list];
