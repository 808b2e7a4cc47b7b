import { Big } from 'big.js';

import { rupeeSymbol } from '@/config/symbols';
import { limitFault } from '@/shared/invest/limits';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { amountOf, type Amount } from '@/utils/money';

/** A limit as a whole number, as the messages name it. */
const rounded = (limit: string) => amountOf(limit)?.round(0, Big.roundHalfUp).toFixed() ?? limit;

export const isPositive = (amount: Amount | undefined): amount is Amount => !!amount?.gt(0);

export const amountLimitFault = (amount: Amount | undefined, row: MfuThreshold | undefined) =>
  limitFault(
    amount,
    { least: row?.minAmount, most: row?.maxAmount },
    {
      under: (least) => `Minimum amount should be ${rupeeSymbol}${rounded(least)}`,
      over: (most) => `Maximum amount should be ${rupeeSymbol}${rounded(most)}`,
    },
  );

export const countLimitFault = (count: Amount | undefined, row: MfuThreshold | undefined) =>
  limitFault(
    count,
    { least: row?.minCount, most: row?.maxCount },
    {
      under: (least) => `Minimum installment should be ${rounded(least)}`,
      over: (most) => `Maximum installment should be ${rounded(most)}`,
    },
  );
