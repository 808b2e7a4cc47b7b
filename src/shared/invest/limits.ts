import type { Fault } from '@/components/messages';
import { amountOf, type Amount } from '@/utils/money';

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
