import type { Fault } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { amountOf } from '@/utils/money';

/** What is not wholly a number above zero is no amount. */
export const amountFault = (text: string, words = 'Please enter correct amount'): Fault =>
  amountOf(text)?.gt(0) ? undefined : words;

interface Limited {
  /** What is limited, as the start of a sentence. */
  what?: string;
  unit?: string;
}

/** A limit that nobody knows stops nothing: the exchange decides. */
export function minimumFault(
  text: string,
  limit: string,
  { what = 'Amount', unit = rupeeSymbol }: Limited = {},
): Fault {
  const minimum = amountOf(limit);
  const isUnder = minimum && amountOf(text)?.lt(minimum);
  return isUnder ? `${what} should be greater or equal to ${unit}${limit}` : undefined;
}

export function maximumFault(
  text: string,
  limit: string,
  { what = 'Amount', unit = rupeeSymbol }: Limited = {},
): Fault {
  const maximum = amountOf(limit);
  const isOver = maximum && amountOf(text)?.gt(maximum);
  return isOver ? `${what} should be less or equal to ${unit}${limit}` : undefined;
}

/** Something that has to be chosen first. */
export const missing = (choice: unknown, words: string): Fault => (choice ? undefined : words);
