export const getFirstLetterCapital = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

const capitalPieces = (text: string, separator: string) => text.split(separator).map(getFirstLetterCapital).join(' ');

/** "RAVI kumar" to "Ravi Kumar" */
export const capitalize = (text: unknown = '') =>
  typeof text === 'string' ? capitalPieces(text.toLowerCase(), ' ') : '';

/** "first_name" to "First Name" */
export const getFieldName = (key?: string | null) => capitalPieces(key ?? '', '_');

/** Everything behind the first word is the last name. */
export const arrangeName = (fullName?: unknown) => {
  const [firstName = '', ...others] = typeof fullName === 'string' ? fullName.trim().split(' ') : [''];
  return { firstName, middleName: '', lastName: others.join(' ').trim() };
};

/** Of a server's markup only the beginnings of line breaks mean something in a text; bold ones count as such too. */
export const withLineBreaks = (text: string) => text.replace(/<br?\/?>/gi, '\n');

/** Splits "a, b" or "a / b" or "a | b" at the first of these separators that occurs. */
export const seperateDataWithSeprators = (text: string | null = ''): string[] => {
  if (!text) return [];
  const separator = typeof text === 'string' && [',', '/', '|'].find((sign) => text.includes(sign));
  return separator ? text.split(separator).map((piece) => piece.trim()) : [text];
};
