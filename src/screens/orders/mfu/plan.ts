import { firstFault, type Fault } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { sipfrequencyTypes, sipSystematicFreqOpt } from '@/config/tables/mfu';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { mfuSIPEndDate, mfuSIPStartDate } from '@/utils/mfuOrders';
import { amountOf, countOf } from '@/utils/money';

import { isAbove, isBelow, isPositive, leastAmountFault, mostAmountFault, rounded } from './limits';

/** What the investor has chosen for instalments. */
export interface PlanChoice {
  /** The place of the frequency's row among the scheme's limits. */
  row?: number;
  /** A day of the month, where the scheme has days of its own. */
  day: string;
  count: string;
  /** A start picked by hand. */
  start?: Date;
}

export const noPlan: PlanChoice = { day: '', count: '' };

/** A plan with all that follows from the choice. */
export interface Plan {
  row?: MfuThreshold;
  day: string;
  count: string;
  start?: Date;
  end?: Date;
}

export const frequencyName = ({ frequency }: MfuThreshold) => sipfrequencyTypes[frequency];

export const hasOwnDays = (row: MfuThreshold | undefined) => row?.option === sipSystematicFreqOpt.systematicDate;

function firstInstalment(row: MfuThreshold, day: string) {
  if (row.option === sipSystematicFreqOpt.anyDate) return mfuSIPStartDate({ sysFreqOpt: row.option });
  return hasOwnDays(row) && day ? mfuSIPStartDate({ sysFreqOpt: row.option, sysDate: day }) : undefined;
}

function lastInstalment(row: MfuThreshold, count: string, startDate: Date) {
  const instalments = countOf(count);
  const isWithin =
    instalments &&
    row.minCount &&
    row.maxCount &&
    !isBelow(instalments, row.minCount) &&
    !isAbove(instalments, row.maxCount);
  return isWithin
    ? mfuSIPEndDate({ installment: instalments.toNumber(), frequency: frequencyName(row), startDate })
    : undefined;
}

/** The dates belong to the choice that is on the screen: they are worked out from it, and never kept. */
export function planOf(rows: readonly MfuThreshold[] | undefined, choice: PlanChoice): Plan {
  const row = choice.row === undefined ? undefined : rows?.[choice.row];
  if (!row) return { day: '', count: '' };
  const day = row.days.includes(choice.day) ? choice.day : '';
  const start = choice.start ?? firstInstalment(row, day);
  return { row, day, count: choice.count, start, end: start && lastInstalment(row, choice.count, start) };
}

/** Each kind of plan has its own words, odd ones among them. */
const words = {
  SIP: { day: 'SIP Date', start: 'SIP start date', end: 'SIP end date', amount: 'valid amount' },
  SWP: { day: 'SWP Date', start: 'SWP start date', end: 'SWP end date', amount: 'SWP amount' },
  STP: { day: 'stp Date', start: 'stp start date', end: 'STP end date', amount: 'stp amount' },
};

export type PlanKind = keyof typeof words;

const missing = (value: unknown, text: string): Fault => (value ? undefined : text);

function scheduleFault({ row, day, count, start }: Plan, kind: PlanKind): Fault {
  const instalments = countOf(count);
  const [least, most] = [row?.minCount ?? '', row?.maxCount ?? ''];
  return firstFault(
    missing(row?.frequency, 'Please select Frequency'),
    missing(!hasOwnDays(row) || day, `Please select ${words[kind].day}`),
    missing(instalments && !instalments.eq(0), 'Please enter No. of Installments'),
    isAbove(instalments, most) ? `Maximum installment should be ${rounded(most)}` : undefined,
    isBelow(instalments, least) ? `Minimum installment should be ${rounded(least)}` : undefined,
    missing(start, `Please select ${words[kind].start}`),
  );
}

function totalFault({ row, count }: Plan, amount: string): Fault {
  const instalments = countOf(count) ?? 0;
  const total = amountOf(amount)?.times(instalments);
  if (!row || !isBelow(total, row.minTotal)) return undefined;
  const each = Number(amountOf(row.minTotal)) / Number(instalments);
  return {
    title: 'Message',
    alert:
      `Minimum cummulative amount should be ${rupeeSymbol}${row.minTotal} ` +
      `minimum SIP amount should be ${rupeeSymbol}${each}`,
  };
}

/** What is wrong with a plan, in the order in which its form asks. */
export function planFault(plan: Plan, amount: string, kind: PlanKind): Fault {
  const typed = amountOf(amount);
  const noAmount = missing(isPositive(typed), `Please enter ${words[kind].amount}`);
  const noEnd = missing(plan.end, `Please select ${words[kind].end}`);
  const limits = [
    leastAmountFault(typed, plan.row?.minAmount),
    mostAmountFault(typed, plan.row?.maxAmount),
    totalFault(plan, amount),
  ];
  return kind === 'SIP'
    ? firstFault(noAmount, scheduleFault(plan, kind), noEnd, ...limits)
    : firstFault(scheduleFault(plan, kind), noAmount, ...limits, noEnd);
}
