import { fieldsOf, listIn, numberOf, textOf, type Fields } from '@/utils/fields';

import { pictureFolder, schemeOf, type Scheme } from './schemes';

/** A scheme of NSE. What can be chosen stands in codes, as the exchange lists them: "Z,X". */
export interface NseScheme extends Scheme {
  isin: string;
  reinvestTag: string;
  sipFrequency: string;
  sipDates: string;
}

const leastOf = (limit: unknown) => textOf(fieldsOf(limit).minimumAmount);

/** What a member can sell or move. */
export interface NseHolding extends Scheme {
  isin: string;
  /** What NSE calls the scheme that money leaves. */
  nseCode: string;
  mayRedeem: boolean;
  mayWithdraw: boolean;
}

/** What all of NSE's lists tell of a scheme. */
export const nseFactsOf = (scheme: Fields, folder: string): Scheme => ({
  ...schemeOf(scheme, folder),
  starRating: numberOf(scheme.rating) ?? 0,
  likeCount: undefined,
  // NSE takes an order into a holding of any mode.
  holdingNature: '',
});

export function nseSchemeOf(scheme: Fields, folder: string): NseScheme {
  const { FP, AP } = fieldsOf(scheme.limits);
  return {
    ...nseFactsOf(scheme, folder),
    schemeCodes: textOf(scheme.pcode),
    minimumPurchaseAmount: leastOf(FP),
    additionalPurchaseAmountMultiple: leastOf(AP),
    isin: textOf(scheme.isinNo),
    reinvestTag: textOf(scheme.reinvestTag),
    sipFrequency: textOf(scheme.sipFrequency),
    sipDates: textOf(scheme.sipDates),
  };
}

export function nseSchemesOf({ data, imageUrl }: Fields) {
  const folder = pictureFolder(textOf(imageUrl));
  return listIn(data, (scheme) => nseSchemeOf(scheme, folder));
}
