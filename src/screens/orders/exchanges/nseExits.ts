import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { commonError } from '@/components/messages';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { Member } from '@/shared/invest/members';
import { nseFactsOf, type NseHolding } from '@/shared/invest/nseSchemes';
import { pictureFolder, type Scheme } from '@/shared/invest/schemes';
import { fieldsOf, listIn, listOf, messageOf, textOf, type Fields } from '@/utils/fields';

import type { Findings, TargetHit } from './exchange';
import { plainNumber } from './exits';

const { nseInvest: urls } = API_URLS;

const holdingOf = (holding: Fields): NseHolding => ({
  // These pictures come with their whole address.
  ...nseFactsOf(holding, ''),
  isin: textOf(holding.isin),
  nseCode: textOf(holding.nsePcode),
  mayRedeem: holding.redemption_allow === 'Y',
  mayWithdraw: holding.swp_allowed === 'Y',
});

export const nseHoldings = ({ clientId, moh }: Member): Question<NseHolding[]> => ({
  url: urls.getSellSchemesNSE,
  form: { arnId: getArnIDforAPI(), clientId, holding: moh },
  read: ifSet(({ data }) => listIn(data, holdingOf)),
});

const notAllowed = 'Transaction not allowed';

export const saleFault = ({ mayRedeem, mayWithdraw }: NseHolding) =>
  mayRedeem || mayWithdraw ? undefined : notAllowed;

/** Whether units may move is for NSE to say, holding by holding. */
export const mayMove = ({ productCode, isin }: NseHolding): Question<true> => ({
  url: urls.checkSchemeForRedemptionNSE,
  form: { arnId: getArnIDforAPI(), productCode, section: 'switch', isin },
  read: ({ status, flag }) => (status && flag !== 1 ? true : undefined),
  reason: (reply) => (reply.flag === 1 ? notAllowed : messageOf(reply)),
});

/** What NSE asks of money that leaves a holding. What can be chosen stands in codes. */
export interface SaleTerms {
  /** Under which code the holding is sold. */
  productCode: string;
  leastAmount: string;
  reinvestTag: string;
  days: string;
  frequency: string;
}

export const noTerms: SaleTerms = { productCode: '', leastAmount: '0', reinvestTag: '', days: '', frequency: '' };

export const saleTerms = ({ productCode, isin }: NseHolding, section: 'redemption' | 'swp'): Question<SaleTerms> => ({
  url: urls.checkSchemeForRedemptionNSE,
  form: { arnId: getArnIDforAPI(), productCode, section, isin },
  read: ifSet((terms) => ({
    productCode: textOf(terms.productCode),
    leastAmount: plainNumber(terms.minimumAmount),
    reinvestTag: textOf(terms.reinvestTag),
    days: textOf(terms.swpDates),
    frequency: textOf(terms.swpFrequency),
  })),
  // No sale goes out without them, so a refusal is never silent.
  reason: (reply) => messageOf(reply) || commonError,
});

/** A scheme into which a holding can move. */
export interface NseTarget extends Scheme {
  isin: string;
  allowsSwitch: boolean;
  allowsSTP: boolean;
  reinvestTag: string;
  days: string;
  frequency: string;
  leastAmount: string;
  leastUnits: string;
}

const isAllowed = (flag: unknown) => ['Y', 'B', 'I'].includes(textOf(flag));

const targetOf =
  (isin: string) =>
  ({ data, schemeOtherDetails, url }: Fields): NseTarget | undefined => {
    const scheme = fieldsOf(data);
    const { minimumAmount, minUnits } = fieldsOf(schemeOtherDetails);
    if (!data) return undefined;
    return {
      ...nseFactsOf(scheme, pictureFolder(textOf(url))),
      schemeCodes: textOf(scheme.pcode),
      isin,
      allowsSwitch: isAllowed(scheme.switchFlag),
      allowsSTP: isAllowed(scheme.stpFlag),
      reinvestTag: textOf(scheme.reinvestTag),
      days: textOf(scheme.stpDates),
      frequency: textOf(scheme.frequency),
      leastAmount: plainNumber(minimumAmount),
      leastUnits: textOf(minUnits) || '0',
    };
  };

const hitOf = ({ schemeName, productcode, Isin, amcCode }: Fields): TargetHit<NseTarget> => ({
  schemeName: textOf(schemeName),
  lookUp: {
    url: urls.nseTragetSchemeDetails,
    form: { arnId: getArnIDforAPI(), pcode: textOf(productcode), isinNo: textOf(Isin), amcCode: textOf(amcCode) },
    read: ifSet(targetOf(textOf(Isin))),
  },
});

export const targetsFor = (
  searchScheme: string,
  { productCode, amcCode, isin }: NseHolding,
): Question<Findings<NseTarget>> => ({
  url: urls.nseSearchAllScheme,
  form: { searchScheme, section: 'Transfer', fromSchemeCode: productCode, amcCode },
  read: ({ status, data }) => ({
    // Nothing moves into itself.
    hits: listOf(status ? data : [], (hit) => hit)
      .filter((hit) => textOf(hit.Isin) !== isin)
      .map(hitOf),
    message: 'Data not found',
  }),
});
