import type { Question } from '@/api/questions';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { listOf, textOf, type Fields } from '@/utils/fields';

/** What a scheme allows for its instalments. Limits stay as they came. */
export interface SIPLimits {
  days: string[];
  leastAmount: string;
  mostAmount: string;
  leastCount: string;
  mostCount: string;
}

/** The member's order to a bank, from which instalments are paid. */
export interface Mandate {
  mandateId: string;
  line: string;
}

/** First and last day of a plan, as the platform writes them. */
export interface SIPDates {
  startDate: string;
  endDate: string;
}

export const splitList = (text: unknown) =>
  textOf(text)
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);

export const limitsOf = (details: Fields): SIPLimits => ({
  days: splitList(details.sipDates),
  leastAmount: textOf(details.sipMinimumInstallmentAmount),
  mostAmount: textOf(details.sipMaximumInstallmentAmount),
  leastCount: textOf(details.sipMinimumInstallmentNumbers),
  mostCount: textOf(details.sipMaxmimumInstallmentNumbers),
});

export const datesOf = ({ startDate, endDate }: Fields): SIPDates => ({
  startDate: textOf(startDate),
  endDate: textOf(endDate),
});

/** From which of the member's bank orders a plan can be paid. None is a refusal. */
export const mandatesAt = (
  url: string,
  { clientId, clientCode, memberId }: Member,
  sipType: string,
  lineOf: (mandate: Fields) => string,
): Question<Mandate[]> => ({
  url,
  form: { arnId: getArnIDforAPI(), clientId, bseClientCode: clientCode, bseMemberId: memberId, sipType },
  read({ status, data }) {
    const mandates = listOf(data, (mandate) => ({ mandateId: textOf(mandate.mandateId), line: lineOf(mandate) }));
    return status && mandates.length ? mandates : undefined;
  },
  words: { refused: 'Mandate ID not found' },
});
