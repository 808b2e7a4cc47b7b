import type { FieldCheck } from '@/components/faults';
import type { Fault } from '@/components/messages';
import { sipfrequencyTypes, sipSystematicFreqOpt } from '@/config/tables/mfu';
import { limitFault } from '@/shared/invest/limits';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { stillFrom, type Day } from '@/utils/dates';
import { mfuSIPEndDate, mfuSIPStartDate } from '@/utils/mfuOrders';
import { amountOf, countOf, rupeesOf } from '@/utils/money';

import { missing } from '../parts/checks';

import { amountLimitFault, countLimitFault, isPositive } from './limits';

/** What the investor has chosen for instalments. */
export interface PlanChoice {
  /** The place of the frequency's row among the scheme's limits. */
  row?: number;
  /** A day of the month, where the scheme has days of its own. */
  day: string;
  count: string;
  /** A start picked by hand. */
  start?: Day;
}

export const noPlan: PlanChoice = { day: '', count: '' };

/** A plan with all that follows from the choice. */
export interface Plan {
  row?: MfuThreshold;
  day: string;
  count: string;
  /** The first possible instalment. */
  earliest?: Day;
  start?: Day;
  end?: Day;
}

export const frequencyName = ({ frequency }: MfuThreshold) => sipfrequencyTypes[frequency];

export const hasOwnDays = (row: MfuThreshold | undefined) => row?.option === sipSystematicFreqOpt.systematicDate;

function firstInstalment(row: MfuThreshold, day: string, today: Day) {
  const isKnown = row.option === sipSystematicFreqOpt.anyDate || (hasOwnDays(row) && day);
  return isKnown ? mfuSIPStartDate({ sysFreqOpt: row.option, sysDate: day, ordered: today }) : undefined;
}

function lastInstalment(row: MfuThreshold, count: string, startDate: Day) {
  const instalments = countOf(count);
  const isWithin = instalments && row.minCount && row.maxCount && !countLimitFault(instalments, row);
  return isWithin
    ? mfuSIPEndDate({ installment: instalments.toNumber(), frequency: frequencyName(row), startDate })
    : undefined;
}

/** The dates belong to the choice that is on the screen: they are worked out from it, and never kept. */
export function planOf(rows: readonly MfuThreshold[] | undefined, choice: PlanChoice, today: Day): Plan {
  const row = choice.row === undefined ? undefined : rows?.[choice.row];
  if (!row) return { day: '', count: '' };
  const day = row.days.includes(choice.day) ? choice.day : '';
  const earliest = firstInstalment(row, day, today);
  const start = earliest && (stillFrom(earliest, choice.start) ?? earliest);
  return { row, day, count: choice.count, earliest, start, end: start && lastInstalment(row, choice.count, start) };
}

/** Each kind of plan has its own words, odd ones among them. */
const words = {
  SIP: { day: 'SIP Date', start: 'SIP start date', end: 'SIP end date', amount: 'valid amount' },
  SWP: { day: 'SWP Date', start: 'SWP start date', end: 'SWP end date', amount: 'SWP amount' },
  STP: { day: 'stp Date', start: 'stp start date', end: 'STP end date', amount: 'stp amount' },
};

export type PlanKind = keyof typeof words;

function scheduleChecks({ row, day, count, start }: Plan, kind: PlanKind): FieldCheck[] {
  const instalments = countOf(count);
  return [
    ['frequency', missing(row?.frequency, 'Please select Frequency')],
    ['day', missing(!hasOwnDays(row) || day, `Please select ${words[kind].day}`)],
    ['count', missing(isPositive(instalments), 'Please enter No. of Installments')],
    ['count', countLimitFault(instalments, row)],
    ['start', missing(start, `Please select ${words[kind].start}`)],
  ];
}

function totalFault({ row, count }: Plan, amount: string): Fault {
  const instalments = countOf(count) ?? 0;
  const total = amountOf(amount)?.times(instalments);
  const under = (least: string) => ({
    title: 'Message',
    alert:
      `Minimum cummulative amount should be ${rupeesOf(least)} ` +
      `minimum SIP amount should be ${rupeesOf(String(Number(amountOf(least)) / Number(instalments)))}`,
  });
  return limitFault(total, { least: row?.minTotal }, { under });
}

/** What is wrong with a plan, in the order in which its form asks. */
export function planChecks(plan: Plan, amount: string, kind: PlanKind): FieldCheck[] {
  const typed = amountOf(amount);
  const hasAmount: FieldCheck = ['amount', missing(isPositive(typed), `Please enter ${words[kind].amount}`)];
  // Without a number of instalments there is no end, nor a field for it.
  const hasEnd: FieldCheck = ['count', missing(plan.end, `Please select ${words[kind].end}`)];
  const limits: FieldCheck[] = [
    ['amount', amountLimitFault(typed, plan.row)],
    ['amount', totalFault(plan, amount)],
  ];
  const schedule = scheduleChecks(plan, kind);
  return kind === 'SIP' ? [hasAmount, ...schedule, hasEnd, ...limits] : [...schedule, hasAmount, ...limits, hasEnd];
}
