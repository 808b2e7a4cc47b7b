import { listOf, textOf, type Fields } from '@/utils/fields';
import { withLineBreaks } from '@/utils/text';

export interface Terms {
  title: string;
  text: string;
}

/** The conditions under which an exchange takes orders. */
export const termsOf = ({ data }: Fields): Terms | undefined =>
  listOf(data, ({ Title, policy }) => ({ title: textOf(Title), text: textOf(policy) })).at(0);

export function termsWithBreaks(reply: Fields): Terms | undefined {
  const terms = termsOf(reply);
  return terms && { ...terms, text: withLineBreaks(terms.text) };
}
