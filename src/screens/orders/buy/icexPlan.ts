import type { FieldCheck } from '@/components/faults';
import { addMonths, dayOf } from '@/utils/dates';
import { plainCount, plainDigits } from '@/utils/money';

import type { Purchase } from '../exchanges/exchange';
import type { Mandate, SIPLimits } from '../exchanges/sip';
import { missing } from '../parts/checks';

import { purchaseFields, type PurchaseDraft } from './draft';
import { limitChecks } from './sipLimits';

export interface IcexSIPPlan {
  limits: SIPLimits | undefined;
  sipType: string;
  mandate: Mandate | undefined;
  frequency: string;
  day: string;
  count: string;
  /** As the exchange has written them; it decides about a plan without them. */
  startDate: string;
  endDate: string;
  firstOrderToday: 'Y' | 'N';
}

/** The first instalment of a plan that the platform has reckoned from today, but that is ordered later. */
export function startAfter(startDate: string, { orderDay }: PurchaseDraft) {
  const first = dayOf(startDate);
  if (!first || !orderDay || first > orderDay) return startDate;
  let months = 1;
  while (addMonths(first, months) <= orderDay) months++;
  return addMonths(first, months);
}

export const icexSIPChecks = (amount: string, plan: IcexSIPPlan): FieldCheck[] => [
  ...limitChecks(amount, plan.count, plan.limits),
  ['sipType', missing(plan.sipType, 'Please select SIP Type')],
  ['mandate', missing(plan.mandate, 'Please select Mandate ID')],
  ['frequency', missing(plan.frequency, 'Please select SIP Frequency')],
  ['day', missing(plan.day, 'Please select SIP Installment Date')],
];

export const icexSIPLine = (purchase: Purchase, draft: PurchaseDraft, plan: IcexSIPPlan) => ({
  ...purchaseFields(purchase, draft),
  section: 'sip',
  sipType: plan.sipType,
  mandateId: plan.mandate?.mandateId ?? '',
  amount: plainDigits(draft.amount),
  firstOrderToday: plan.firstOrderToday,
  startDate: plan.startDate,
  endDate: plan.endDate,
  frequencyType: plan.frequency,
  noOfInstallments: plainCount(plan.count),
});
