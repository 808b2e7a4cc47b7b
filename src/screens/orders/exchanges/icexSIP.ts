import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { Member } from '@/shared/invest/members';
import type { Scheme } from '@/shared/invest/schemes';
import { fieldsOf, textOf } from '@/utils/fields';

import { datesOf, limitsOf, mandatesAt, splitList, type SIPDates, type SIPLimits } from './sip';

const { bseInvest, icexInvest } = API_URLS;

export const rulesFor = ({ schemeCodes }: Scheme): Question<SIPLimits & { frequencies: string[] }> => ({
  url: icexInvest.getSIPSchemeDetails,
  form: { schemeCode: schemeCodes },
  read: ifSet(({ data }) => {
    const details = fieldsOf(data);
    return data ? { ...limitsOf(details), frequencies: splitList(details.sipfrequency) } : undefined;
  }),
});

export const icexMandatesOf = (member: Member, sipType: string) =>
  mandatesAt(icexInvest.getMandateId, member, sipType, ({ mandateIdValues }) => textOf(mandateIdValues));

export const icexDatesFor = (limits: SIPLimits, day: string, count: string): Question<SIPDates> => ({
  url: bseInvest.calculateSipDates,
  form: {
    sipMinimumInstallmentNumbers: limits.leastCount,
    sipMaxInstallmentNumbers: limits.mostCount,
    sipInstallmentDate: day,
    Installments: count,
    sipMinGoal: '0',
    firstOrderToday: 'Y',
  },
  read: ifSet(datesOf),
});

/** Whatever the reply's status says, an end date counts if it is there. */
export const icexEndFrom = (start: string, frequency: string, count: string): Question<string> => ({
  url: icexInvest.calculateSipEndDate,
  form: { start_date: start, frequency, installment: count },
  read: ({ endDate }) => textOf(endDate) || undefined,
});
