/** In letters, of which one may take three bytes: an Android phone cannot read back two megabytes at once. */
const longest = 500_000;

const sign = '\u0001';

/** Stands under the entry's own name when its text lies in parts. */
interface Head {
  parts: number;
  length: number;
}

const partName = (key: string, place: number) => `${key}${sign}${place}`;

export const partNames = (key: string, count: number) =>
  Array.from({ length: count }, (_, place) => partName(key, place));

export const isPart = (name: string, key?: string) =>
  key === undefined ? name.includes(sign) : name.startsWith(`${key}${sign}`);

/** Two halves of one letter, such as an emoji's, stay together: alone neither can be stored. */
function piecesOf(text: string) {
  const pieces: string[] = [];
  for (let start = 0; start < text.length; start += pieces.at(-1)!.length) {
    const end = start + longest;
    const isSplit = /[\uD800-\uDBFF]/.test(text[end - 1] ?? '');
    pieces.push(text.slice(start, isSplit ? end - 1 : end));
  }
  return pieces;
}

/** The entries under which a text is stored. */
export function cutUp(key: string, text: string): [string, string][] {
  if (text.length <= longest) return [[key, text]];
  const pieces = piecesOf(text);
  const head: Head = { parts: pieces.length, length: text.length };
  const parts = pieces.map((piece, place): [string, string] => [partName(key, place), piece]);
  return [...parts, [key, sign + JSON.stringify(head)]];
}

export const headOf = (text: string | null): Head | undefined =>
  text?.startsWith(sign) ? JSON.parse(text.slice(1)) : undefined;

/** Nothing for a text of which a part was lost. */
export function joined(parts: (string | null)[], { length }: Head) {
  const text = parts.join('');
  return text.length === length ? text : null;
}
