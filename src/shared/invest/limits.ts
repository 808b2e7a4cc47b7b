import type { Fault } from '@/components/messages';
import { amountOf, rupeesOf, type Amount } from '@/utils/money';

/** As the platform writes them. */
interface Limits {
  least?: string;
  most?: string;
}

interface Words {
  under?: (least: string) => Fault;
  over?: (most: string) => Fault;
}

/** A limit that nobody knows stops nothing: whoever takes the order decides. */
export function limitFault(
  amount: Amount | undefined,
  { least = '', most = '' }: Limits,
  { under, over }: Words,
): Fault {
  const [from, to] = [amountOf(least), amountOf(most)];
  if (from && amount?.lt(from)) return under?.(least);
  return to && amount?.gt(to) ? over?.(most) : undefined;
}

/** A limit under its field, after these words. One that nobody knows is not named: it would look like none. */
export const limitHint = (words: string, limit = '', write = (known: string) => known) =>
  amountOf(limit)?.gt(0) ? words + write(limit) : '';

export const amountHint = (least?: string, most?: string) =>
  [limitHint('Minimum Amount ', least, rupeesOf), limitHint('Maximum Amount ', most, rupeesOf)]
    .filter(Boolean)
    .join('\n');

export const countHint = (least: string, most: string) =>
  `Number of Installments:\nMinimum: ${least || '-'}\nMaximum: ${most || '-'}`;
