import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { type Fault } from '@/components/messages';
import { getArnIDforAPI } from '@/session/sessionStore';
import { limitFault } from '@/shared/invest/limits';
import type { SchemeFacts } from '@/shared/invest/schemes';
import { listIn, numberOf, textOf, type Fields } from '@/utils/fields';
import { amountOf, rupeesOf } from '@/utils/money';

import { isPositive } from './limits';

/** A new fund offer that MFU takes orders for. */
export interface MfuOffer extends SchemeFacts {
  fundCode: string;
  schemeCode: string;
  transactionCode: string;
  dividend: string;
  /** Rupees with two decimals. */
  minAmount: string;
  /** Empty without an upper limit. */
  maxAmount: string;
  startDate: string;
  endDate: string;
}

const usualMinimum = 100;

const offerOf = (offer: Fields): MfuOffer => ({
  fundCode: textOf(offer.fund_code),
  schemeCode: textOf(offer.scheme_code),
  transactionCode: textOf(offer.txn_type),
  schemeName: textOf(offer.plan_name),
  logo: textOf(offer.logo),
  dividend: textOf(offer.dividentOption),
  schemeType: textOf(offer.name),
  subCategory: '',
  nav: '',
  returns: [],
  minAmount: (numberOf(offer.min_amt) || usualMinimum).toFixed(2),
  maxAmount:
    numberOf(offer.max_amt)
      ?.toFixed(2)
      .replace(/^0\.00$/, '') ?? '',
  startDate: textOf(offer.nfo_start),
  endDate: textOf(offer.nfo_end),
});

/** Open to every member alike. */
export const offers = (): Question<MfuOffer[]> => ({
  url: API_URLS.mfu.getBuyNFOSchemes,
  json: { arn_id: getArnIDforAPI() },
  read: ({ data }) => listIn(data, offerOf),
  words: { refused: '', lost: '' },
});

export function offerFault(text: string, { minAmount, maxAmount }: MfuOffer): Fault {
  const amount = amountOf(text);
  const under = (least: string) => `Amount should be greater than ${rupeesOf(least)}`;
  if (!text) return 'Please enter amount';
  if (!isPositive(amount)) return under(minAmount);
  const over = (most: string) => `Amount should be less than ${rupeesOf(most)}`;
  return limitFault(amount, { least: minAmount, most: maxAmount }, { under, over });
}
