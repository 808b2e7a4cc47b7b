import type { FieldCheck } from '@/components/faults';
import { type Fault } from '@/components/messages';
import type { Scheme } from '@/shared/invest/schemes';
import { dateOf, nextOn, type Day } from '@/utils/dates';
import { amountOf, countOf } from '@/utils/money';

import { isDaily } from '../buy/bsePlan';
import type { TransferLimits } from '../exchanges/exits';
import { amountFault, missing } from '../parts/checks';
import type { ExitPlan } from '../parts/exitPlan';
import { moneyFault } from '../parts/quantity';

export const noTransferLimits: TransferLimits = { leastAmount: '0', leastCount: '0', days: [] };

export interface BsePlan extends ExitPlan {
  /** The day of the month on which the fund house is to transfer; empty until it is chosen. */
  day: string;
}

/** The first such day of a month from this one on. After a month that lacks it comes one that has it. */
export function firstOn(day: string, from: Day) {
  const first = nextOn(day, from);
  return first && dateOf(first) !== parseInt(day, 10) ? nextOn(day, first) : first;
}

const dayFault = ({ start, day }: BsePlan): Fault => {
  const wanted = parseInt(day, 10);
  return (start && dateOf(start)) === wanted
    ? undefined
    : `STP-AMC Date and STP-AMC Start Date should be same i.e. ${wanted}`;
};

const countFault = (count: string, leastCount: string): Fault => {
  const least = parseInt(leastCount, 10) || 0;
  return countOf(count)?.gte(least) ? undefined : `Number of Installments should be greater or equal to ${least}`;
};

const noStart = 'Please select STP-AMC Start Date';

export const bseTransferChecks = (
  plan: BsePlan,
  limits: TransferLimits,
  amount: string,
  holding: Scheme,
): FieldCheck[] => [
  ['frequency', missing(plan.frequency, 'Please select STP-AMC Frequency')],
  ...(limits.days.length
    ? ([
        ['day', missing(plan.day, 'Please select STP-AMC Date')],
        ['start', missing(plan.start, noStart)],
        ['start', dayFault(plan)],
      ] as const)
    : []),
  ['count', isDaily(plan.frequency) ? undefined : countFault(plan.count, limits.leastCount)],
  ['amount', amountFault(amount)],
  ['amount', moneyFault(amountOf(amount), holding, limits.leastAmount)],
  ['start', missing(plan.start, noStart)],
  ['end', missing(plan.end, 'STP-AMC End Date is not correct')],
];
