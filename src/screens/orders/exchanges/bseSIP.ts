import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { sipTypes } from '@/config/tables/orders';
import type { Member } from '@/shared/invest/members';
import type { Scheme } from '@/shared/invest/schemes';
import type { Day } from '@/utils/dates';
import { fieldsOf, textOf, textsOf, type Fields } from '@/utils/fields';
import { getBSEMandateStatusString } from '@/utils/schemeChoices';

import { datesOf, limitsOf, mandatesAt, type SIPDates, type SIPLimits } from './sip';

const { bseInvest: urls } = API_URLS;

export const frequenciesOf = ({ schemeCodes }: Scheme): Question<string[]> => ({
  url: urls.getSIPFrequency,
  form: { schemeCode: schemeCodes },
  read: ifSet(({ data }) => (textsOf(data).length ? textsOf(data) : undefined)),
});

export const limitsFor = ({ schemeCodes }: Scheme, frequency: string): Question<SIPLimits> => ({
  url: urls.getSIPSchemeDetailsV2,
  form: { schemeCode: schemeCodes, frequency: frequency.toUpperCase() },
  read: ifSet(({ data }) => (data ? limitsOf(fieldsOf(data)) : undefined)),
});

const mandateLine = ({ mandateId, mandateIdValues, mandateStatus }: Fields) => {
  const status = getBSEMandateStatusString(typeof mandateStatus === 'string' ? mandateStatus : undefined);
  return `${textOf(mandateId)} ${textOf(mandateIdValues)}${status}`;
};

export const mandatesOf = (member: Member) => mandatesAt(urls.getMandateId, member, sipTypes[0], mandateLine);

export interface Schedule {
  limits: SIPLimits;
  frequency: string;
  day: string;
  count: string;
  firstOrderToday: 'Y' | 'N';
  orderDay: Day;
}

/** When a plan begins and ends if it runs on the chosen day of the month. */
export const datesFor = (plan: Schedule): Question<SIPDates> => ({
  url: urls.calculateSipDatesV2,
  form: {
    sipMinimumInstallmentNumbers: plan.limits.leastCount,
    sipMaxInstallmentNumbers: plan.limits.mostCount,
    sipInstallmentDate: plan.day,
    Installments: plan.count,
    sipMinGoal: '0',
    firstOrderToday: plan.firstOrderToday,
    frequency: plan.frequency.toUpperCase(),
    // 05-01-2024
    orderExecutionDate: plan.orderDay.split('-').reverse().join('-'),
  },
  read: ifSet(datesOf),
});

/** When a plan ends that begins on a day of the investor's own choice. */
export const endFrom = (start: Day, frequency: string, count: string): Question<string> => ({
  url: urls.calculateSipEndDateV2,
  form: { freq: frequency.toUpperCase(), noOfTransfer: count, startDate: start },
  read: ifSet(({ endDate }) => textOf(endDate) || undefined),
});
