import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { NseMember } from '@/shared/invest/members';
import type { NseScheme } from '@/shared/invest/nseSchemes';
import { fieldsOf, textOf } from '@/utils/fields';

const { nseInvest: urls } = API_URLS;

/** Whose order a line is. */
export const ownerOf = ({ clientId, clientCode, appId }: NseMember) => ({
  arnId: getArnIDforAPI(),
  clientId,
  iin: clientCode,
  appId,
});

/** Stands in a line for the bank account until the exchange has told it. */
export const noBank = { bankAc: '', ifscCode: '', bank: '' };

type Line = ReturnType<typeof ownerOf> & typeof noBank;

/** The line with the member's bank account as it is now. A purchase names the application besides. */
export const withBank = <Whole extends Line>(line: Whole, kind: 'purchase' | 'other' = 'other'): Question<Whole> => ({
  url: urls.getclientBankInfo,
  form: {
    arnId: line.arnId,
    iin: line.iin,
    clientId: line.clientId,
    ...(kind === 'purchase' && { appin_id: line.appId }),
  },
  read: ifSet(({ data }) => {
    const { bankAcNo, ifscCode, bankCode } = fieldsOf(data);
    const isKnown = !!data && Object.keys(fieldsOf(data)).length > 0;
    return isKnown
      ? { ...line, bankAc: textOf(bankAcNo), ifscCode: textOf(ifscCode), bank: textOf(bankCode) }
      : undefined;
  }),
});

/** What a SIP takes at least, for a new folio and for a held one. */
export interface SIPMinimum {
  fresh: string;
  held: string;
}

export const sipMinimumOf = ({ amcCode, schemeCodes }: NseScheme): Question<SIPMinimum> => ({
  url: urls.getSIPSchemeDetailsNSE,
  form: { amcCode, productCode: schemeCodes, transType: 'sip' },
  read: ifSet(({ data }) => {
    const { FP, AP } = fieldsOf(data);
    return data ? { fresh: textOf(fieldsOf(FP).minimumAmount), held: textOf(fieldsOf(AP).minimumAmount) } : undefined;
  }),
});
