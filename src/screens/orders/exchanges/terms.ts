import { listOf, textOf, type Fields } from '@/utils/fields';

export interface Terms {
  title: string;
  text: string;
}

/** The conditions under which an exchange takes orders. */
export const termsOf = ({ data }: Fields): Terms | undefined =>
  listOf(data, ({ Title, policy }) => ({ title: textOf(Title), text: textOf(policy) })).at(0);
