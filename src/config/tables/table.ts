// Tables are written as text, "Business: 01: B; Services: 02: S; …", so that long ones stay readable.
export const listOf = (text: string) => text.trim().split(/;\s+/);

const rowsOf = (text: string) => listOf(text).map((row) => row.split(': '));

/** Texts shown to their codes; a picker lists the keys in this order. */
export const nameMap = (text: string): Record<string, string> => Object.fromEntries(rowsOf(text));

/** One record for each row, its values under the given fields. */
export const records = <const Field extends string>(fields: readonly Field[], text: string) =>
  rowsOf(text).map(
    (values) => Object.fromEntries(fields.map((field, index) => [field, values[index]])) as Record<Field, string>,
  );

/** Names that stand for themselves. */
export const ownNames = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Same in Name]: Same };
