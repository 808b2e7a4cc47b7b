import { Big } from 'big.js';

import type { Fault } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { amountOf, type Amount } from '@/utils/money';

/** A limit as a whole number, as the messages name it. */
export const rounded = (limit: string) => amountOf(limit)?.round(0, Big.roundHalfUp).toFixed() ?? limit;

/** A limit that nobody knows stops nothing: MFU decides. */
export const isBelow = (amount: Amount | undefined, limit: string | undefined) => {
  const least = amountOf(limit);
  return !!amount && !!least && amount.lt(least);
};

export const isAbove = (amount: Amount | undefined, limit: string | undefined) => {
  const most = amountOf(limit);
  return !!amount && !!most && amount.gt(most);
};

export const isPositive = (amount: Amount | undefined): amount is Amount => !!amount?.gt(0);

export const leastAmountFault = (amount: Amount | undefined, limit = ''): Fault =>
  isBelow(amount, limit) ? `Minimum amount should be ${rupeeSymbol}${rounded(limit)}` : undefined;

export const mostAmountFault = (amount: Amount | undefined, limit = ''): Fault =>
  isAbove(amount, limit) ? `Maximum amount should be ${rupeeSymbol}${rounded(limit)}` : undefined;
