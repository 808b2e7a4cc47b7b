/**
 * What a reply, a stored copy or a page's message holds, before anybody has looked. The readers below never fail:
 * a field that is missing, null or of another type costs that field alone.
 */
export type Fields = Readonly<Record<string, unknown>>;

export const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Fields) : {};

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);

/** A text or a number as text; an empty text for everything else. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' ? value : isNumber(value) ? String(value) : '';

/** What a request hands back as it came: a number stays a number. */
export type Id = string | number;

export const idOf = (value: unknown): Id => (isNumber(value) ? value : textOf(value));

/** A number, also one that comes as text with or without commas; nothing for what is not wholly a number. */
export function numberOf(value: unknown): number | undefined {
  if (isNumber(value)) return value;
  const digits = typeof value === 'string' ? value.replaceAll(',', '').trim() : '';
  return digits && isNumber(Number(digits)) ? Number(digits) : undefined;
}

/** Reading never waits, so all that is counted between two looks is one reading's own. */
let holes = 0;

/** Marks what nobody can do without, such as an amount: where it is missing, what was read has a hole. */
export function needed<Value>(value: Value): Value {
  if (value === undefined || value === '') holes += 1;
  return value;
}

/** Reads, and tells whether something was left out that should have been there. */
export function readWhole<Value>(read: () => Value) {
  const before = holes;
  const value = read();
  return { value, isWhole: holes === before };
}

const isEntry = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** A list's records, each read by itself; entries that are no records are passed over, which leaves a hole. */
export const listOf = <Item>(value: unknown, read: (fields: Fields) => Item): Item[] => {
  if (!Array.isArray(value)) return [];
  const entries = value.filter(isEntry);
  holes += value.length - entries.length;
  return entries.map((entry) => read(entry));
};

/** Like `listOf`; nothing for what is no list. An empty list says that there is none, a missing one says nothing. */
export const listIn = <Item>(value: unknown, read: (fields: Fields) => Item): Item[] | undefined =>
  Array.isArray(value) ? listOf(value, read) : undefined;

/** Reads a record; nothing for what is none. An empty one says no more than a missing one. */
export const recordIn = <Value>(value: unknown, read: (fields: Fields) => Value): Value | undefined =>
  Object.keys(fieldsOf(value)).length ? read(fieldsOf(value)) : undefined;

/** Each value as a text, under its own name and in the same order. */
export const asTexts = <Name extends string>(values: Readonly<Record<Name, unknown>>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, textOf(value)])) as Record<Name, string>;

/** The named fields of a record as texts. */
export const textsIn = <Name extends string>(fields: Fields, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, textOf(fields[name])])) as Record<Name, string>;

/**
 * A list's records, without those that are of no use. Nothing for what is no list, and where no entry is of any: that
 * is no "there is none".
 */
export function usableIn<Item>(value: unknown, read: (fields: Fields) => Item, isUsable: (item: Item) => boolean) {
  if (!Array.isArray(value)) return undefined;
  const usable = listOf(value, read).filter(isUsable);
  return usable.length || !value.length ? usable : undefined;
}

/** The same for records of texts: those that say nothing are left out. */
export const textsWithin = <Name extends string>(value: unknown, names: readonly Name[]) =>
  usableIn(
    value,
    (entry) => textsIn(entry, names),
    (texts) => Object.values(texts).some(Boolean),
  );

/** Like `textsIn`, for what nobody can do without. */
export const neededTextsIn = <Name extends string>(fields: Fields, names: readonly Name[]) => {
  const texts = textsIn(fields, names);
  for (const name of names) needed(texts[name]);
  return texts;
};

/** Like `listOf`, for a list that always comes, if need be without entries. */
export const neededListOf = <Item>(value: unknown, read: (fields: Fields) => Item): Item[] =>
  needed(listIn(value, read)) ?? [];

/** A list of texts, also when it came as numbers. */
export const textsOf = (value: unknown): string[] => (Array.isArray(value) ? value.map(textOf).filter(Boolean) : []);

/** What a reply says to the investor, under whichever name it says it. */
export function messageOf(reply: unknown) {
  const { msg, message, messages } = fieldsOf(reply);
  return [msg, message, messages].map(textOf).find((text) => text.trim()) ?? '';
}
