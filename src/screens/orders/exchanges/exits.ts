import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { schemeOf, type Scheme } from '@/shared/invest/schemes';
import { dayOf, getFormattedDate, type Day } from '@/utils/dates';
import { fieldsOf, listOf, messageOf, textOf, textsOf, type Fields } from '@/utils/fields';
import { amountOf } from '@/utils/money';

import type { Findings, Held, TargetHit } from './exchange';
import { splitList } from './sip';

const { bseInvest: urls } = API_URLS;

export const plainNumber = (value: unknown) => amountOf(textOf(value))?.toFixed() ?? '0';

/** What can be sold of a scheme at least, or moved into it, and the code under which it is ordered. */
export interface ExitLimits {
  leastAmount: string;
  leastUnits: string;
  schemeCodes: string;
}

export const noLimits: ExitLimits = { leastAmount: '0', leastUnits: '0', schemeCodes: '' };

export const exitLimits = ({ productCode }: Scheme, section: string): Question<ExitLimits> => ({
  url: urls.checkSchemeForRedemption,
  form: { arnId: getArnIDforAPI(), productCode, section },
  read: ifSet(({ data }) => {
    const { minimumRedemptionAmount, minimumRedemptionQty, schemeCodes } = fieldsOf(data);
    if (!data) return undefined;
    return {
      leastAmount: plainNumber(minimumRedemptionAmount),
      leastUnits: textOf(minimumRedemptionQty) || '0',
      schemeCodes: textOf(schemeCodes),
    };
  }),
});

/** The member's accounts into which BSE may pay. */
export const accountsOf = ({ clientId, clientCode, memberId }: Member): Question<string[]> => ({
  url: urls.getBankAccountList,
  form: { arn_id: getArnIDforAPI(), client_id: clientId, bseClientCode: clientCode, bseMemberId: memberId },
  read: ifSet(({ data }) => (Array.isArray(data) ? textsOf(data) : undefined)),
});

/** The last day of a plan that takes something out of a holding again and again. */
export const lastExit = (frequency: string, count: string, start: Day): Question<Day> => ({
  url: urls.getEndDateForSWPSTP,
  form: { freq: frequency, noOfTransfer: count, startDate: getFormattedDate(start) },
  read: ifSet(({ endDate }) => dayOf(textOf(endDate))),
});

/** A scheme into which a holding can move. */
export interface Target extends Scheme {
  /** The code by which BSE's limits for transfers are found. */
  schemeCode: string;
  /** How often the fund house transfers into it. */
  frequencies: string[];
}

const targetOf =
  ({ logo }: Scheme) =>
  ({ data }: Fields): Target | undefined => {
    const target = fieldsOf(data);
    return data
      ? {
          ...schemeOf(target, ''),
          // Money moves within one fund house, whose picture the holding has.
          logo,
          productCode: textOf(target.pcode),
          schemeCode: textOf(target.schemeCode),
          frequencies: Object.keys(fieldsOf(target.stpFrequency)),
        }
      : undefined;
  };

/** Schemes of the holding's fund house. BSE wants to know for which kind of move they are looked up, too. */
export const targetsNamed = (
  searchScheme: string,
  { holding, member }: Held,
  section: string,
  lookedUpFor: { section?: string },
): Question<Findings<Target>> => ({
  url: urls.bseSearchAllScheme,
  form: { arnId: getArnIDforAPI(), searchScheme, section, memberId: member.memberId, amcCode: holding.amc },
  read: (reply) => ({
    hits: listOf(reply.status ? reply.data : [], (hit) => hit)
      .filter(({ pcode }) => textOf(pcode) !== holding.productCode)
      .map(({ schemeName, pcode, isinNo, id }): TargetHit<Target> => ({
        schemeName: textOf(schemeName),
        lookUp: {
          url: urls.bseTragetSchemeDetails,
          form: {
            arnId: getArnIDforAPI(),
            productCode: textOf(pcode),
            isinNo: textOf(isinNo),
            id: textOf(id),
            ...lookedUpFor,
          },
          read: ifSet(targetOf(holding)),
        },
      })),
    message: messageOf(reply),
  }),
});

/** What BSE allows for transfers into a scheme at one frequency. */
export interface TransferLimits {
  leastAmount: string;
  leastCount: string;
  /** Days of the month; none where any will do. */
  days: string[];
}

export const transferLimits = ({ schemeCode }: Target, frequency: string): Question<TransferLimits> => ({
  url: urls.stpAMCTragetSchemeDetails,
  form: { frequency, scheme_code: schemeCode },
  read: ifSet(({ data }) => {
    const limits = fieldsOf(data);
    if (!data) return undefined;
    return {
      leastAmount: plainNumber(limits.astp_in_minimum_installment_amount),
      leastCount: textOf(limits.astp_minimum_installment_numbers) || '0',
      days: splitList(limits.astp_dates),
    };
  }),
});
