/*
 * Turns schemes, holdings and new offers into flat records for the lists that clients see; NSE's
 * records borrow some of the parts. A holding's record is the record of its scheme with the
 * folio's own figures added. Prices and dates are worked out at each call, and nothing here
 * changes the state it reads.
 */
import { Big } from 'big.js';
import dayjs from 'dayjs';

import { newOffers, termsOf } from '../data/ordering';
import type { Scheme } from '../data/schemes';
import { amountText } from '../money/amounts';
import { priceOf, type Folio } from '../money/portfolio';
import type { State } from '../state';

import { schemeCodes } from './twinLine';

/**
 * The factor by which the price has grown: 110 now against 100 before gives 1.1.
 */
const growth = (scheme: Scheme, months: number) => Number(priceOf(scheme).div(priceOf(scheme, months)));

/**
 * Growth per year as a percentage, compounded: a factor of 1.331 over three years has the cube
 * root 1.1 and gives '10.00'.
 */
const yearly = (scheme: Scheme, years: number) => (100 * (growth(scheme, 12 * years) ** (1 / years) - 1)).toFixed(2);

export const logoOf = ({ fundHouse }: Scheme) => `house-${fundHouse.toLowerCase()}.svg`;

/**
 * folioNumbers compares with this form, so the house passed to it must be in capitals too.
 */
export const houseCode = ({ fundHouse }: Scheme) => fundHouse.toUpperCase();

/** Under which numbers these are with a fund house; one may hold several of its schemes. */
export const folioNumbers = (folios: Folio[], house: string) => [
  ...new Set(folios.filter(({ scheme }) => houseCode(scheme) === house).map(({ number }) => number)),
];

/**
 * The figure for one month is the plain change, not scaled up to a year.
 */
export const returnsOf = (scheme: Scheme) => ({
  oneMonthPer: (100 * (growth(scheme, 1) - 1)).toFixed(2),
  oneYearPer: yearly(scheme, 1),
  threeYearPer: yearly(scheme, 3),
  fiveYearPer: yearly(scheme, 5),
});

/** A scheme as BSE's and ICEX's lists of schemes have it. */
export function schemeRecord(scheme: Scheme) {
  const { takesLumpsum, takesSIP, least, leastMore, stars, likes } = termsOf(scheme);
  return {
    schemeName: scheme.name,
    amcLogo: logoOf(scheme),
    schemeType: scheme.assetType,
    subcatogary: scheme.category,
    nav: scheme.nav,
    starRating: stars,
    likeCount: likes,
    ...returnsOf(scheme),
    pushcseFlag: takesLumpsum ? 'Y' : 'N',
    sipFlag: takesSIP ? 'Y' : 'N',
    schemeCodeArray: schemeCodes(scheme),
    amcCode: houseCode(scheme),
    minimumPurchaseAmount: least,
    additionalPurchaseAmountMultiple: leastMore,
    additionalPurchaseMinimumAmount: leastMore,
  };
}

/** Units in thousandths, cut and not rounded: nobody can sell more than there is. */
export const unitsText = (units: Big) =>
  Number(units.round(3, Big.roundDown)).toLocaleString('en-IN', { minimumFractionDigits: 3 });

/** A holding: what can be bought more of, sold or moved. */
export function holdingRecord(folio: Folio, { portfolio, orders }: Pick<State, 'portfolio' | 'orders'>) {
  // Total units come from the portfolio, free units from the order book, so the two can differ. A
  // folio without a mode of holding counts as 'SI', the same default that the exit reader applies.
  const { units, value } = portfolio.holding(folio);
  return {
    ...schemeRecord(folio.scheme),
    holdingNature: folio.heldBy ?? 'SI',
    folioNo: folio.number,
    totalUnits: unitsText(units),
    freeAvaliableUnit: unitsText(orders.freeUnits(folio)),
    currValuation: amountText(value),
    productCode: folio.scheme.code,
    amc: houseCode(folio.scheme),
  };
}

/**
 * The window is stored as days from today: with from at -2 and until at 5, the offer opened two
 * days ago and ends in five.
 */
export const offerRecord = (offer: (typeof newOffers)[number]) => ({
  schemeName: offer.name,
  schemenName: offer.name,
  amcLogo: logoOf(offer),
  schemeType: offer.assetType,
  schemeCodeArray: schemeCodes(offer),
  amcCode: houseCode(offer),
  minimumPurchaseAmount: `${offer.least}.00`,
  additionalPurchaseMinimumAmount: `${offer.least}.00`,
  startDate: dayjs().add(offer.from, 'day').format('DD MMM YYYY'),
  endDate: dayjs().add(offer.until, 'day').format('DD MMM YYYY'),
});
