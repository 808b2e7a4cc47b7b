import type { FieldCheck } from '@/components/faults';
import { type Fault } from '@/components/messages';
import { sipTypes } from '@/config/tables/orders';
import { dateOf, daysBetween, getFormattedDate, type Day } from '@/utils/dates';
import { plainCount, plainDigits } from '@/utils/money';

import type { Purchase } from '../exchanges/exchange';
import type { Mandate, SIPLimits } from '../exchanges/sip';
import { missing } from '../parts/checks';

import { purchaseFields, type PurchaseDraft } from './draft';
import { limitChecks } from './sipLimits';

export interface BseSIPPlan {
  limits: SIPLimits | undefined;
  frequency: string;
  day: string;
  count: string;
  mandate: Mandate | undefined;
  start: Day | undefined;
  end: Day | undefined;
  firstOrderToday: 'Y' | 'N';
}

export const isDaily = (frequency: string) => frequency.toUpperCase() === 'DAILY';

/** How many instalments a daily plan has, both days included. */
export const countUntil = (end: Day, start: Day) => String(Math.max(0, daysBetween(start, end) + 1));

/** Only where the scheme has days of its own did the investor choose one. */
const dayFault = ({ limits, frequency, start, day }: BseSIPPlan): Fault =>
  isDaily(frequency) || !limits?.days.length || (start && dateOf(start)) === parseInt(day, 10)
    ? undefined
    : { title: 'Message', alert: `SIP Start Date should be same as Installment Date ${day} of that month.` };

export const bseSIPChecks = (amount: string, plan: BseSIPPlan): FieldCheck[] => [
  ['frequency', missing(plan.frequency, 'Please select SIP Frequency')],
  ...limitChecks(amount, plan.count, plan.limits),
  ['mandate', missing(plan.mandate, 'Please select Mandate ID')],
  ['day', missing(plan.day, 'Please select SIP Installment Date')],
  ['start', missing(plan.start, 'Please select SIP Start Date')],
  ['end', missing(plan.end, 'SIP End Date is not correct')],
  ['start', dayFault(plan)],
];

export const bseSIPLine = (purchase: Purchase, draft: PurchaseDraft, plan: BseSIPPlan) => ({
  ...purchaseFields(purchase, draft),
  section: 'sip',
  sipType: sipTypes[0],
  mandateId: plan.mandate?.mandateId ?? '',
  amount: plainDigits(draft.amount),
  firstOrderToday: plan.firstOrderToday,
  startDate: getFormattedDate(plan.start),
  endDate: getFormattedDate(plan.end),
  frequencyType: plan.frequency.toUpperCase(),
  noOfInstallments: plainCount(plan.count),
});
