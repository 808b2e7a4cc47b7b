import { listOf, textOf, type Fields } from '@/utils/fields';

export interface Terms {
  title: string;
  text: string;
}

/** The conditions under which an exchange takes orders. */
export const termsOf = ({ data }: Fields): Terms | undefined =>
  listOf(data, ({ Title, policy }) => ({ title: textOf(Title), text: textOf(policy) })).at(0);

/** Beginnings of HTML's line breaks, which alone of its tags mean something in a text. */
const lineBreaks = /<br?\/?>/gi;

export function termsWithBreaks(reply: Fields): Terms | undefined {
  const terms = termsOf(reply);
  return terms && { ...terms, text: terms.text.replace(lineBreaks, '\n') };
}
