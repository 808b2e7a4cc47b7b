import { limitFault } from '@/shared/invest/limits';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { amountOf, roundedRupees, type Amount } from '@/utils/money';

const rounded = (count: string) => amountOf(count)?.toFixed(0);

export const isPositive = (amount: Amount | undefined): amount is Amount => !!amount?.gt(0);

export const amountLimitFault = (amount: Amount | undefined, row: MfuThreshold | undefined) =>
  limitFault(
    amount,
    { least: row?.minAmount, most: row?.maxAmount },
    {
      under: (least) => `Minimum amount should be ${roundedRupees(least)}`,
      over: (most) => `Maximum amount should be ${roundedRupees(most)}`,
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
