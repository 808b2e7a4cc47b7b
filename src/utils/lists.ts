/** One field of the last record in which another field has this value, for lists that are not read into types. */
export const getDataFromCompareValue = <Item extends object, Result extends keyof Item>(
  list: readonly Item[] | null | undefined,
  value: unknown,
  compareKey: keyof Item,
  resultKey: Result,
): Item[Result] | '' => list?.filter((item) => item[compareKey] === value).at(-1)?.[resultKey] ?? '';

/** A new list with the inserts in front of the element at this position. */
export const mergeArrays = <Item>(list: Item[], inserts: Item[], position: number) =>
  position in list ? [...list.slice(0, position), ...inserts, ...list.slice(position)] : [...list];
