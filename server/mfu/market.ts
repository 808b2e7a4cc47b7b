/*
 * Derives from the scheme data what MFU offers: listings and new offers with their codes, the
 * limits for each kind of transaction, and clients' bank accounts. The lists are built once, when
 * the module loads, and the finders search them. A scheme's flags decide in thresholds whether an
 * order has limits at all, and having none means that it is not taken.
 */
import { newOffers, termsOf } from '../data/ordering';
import { everyScheme, fullCode, optionOf, type Scheme } from '../data/schemes';
import { mayLeave } from '../orders/nseRecords';
import { houseCode } from '../orders/records';

export interface Listing {
  scheme: Scheme;
  option: ReturnType<typeof optionOf>;
  fundCode: string;
  schemeCode: string;
  /** What the scheme takes, and gives back. */
  takesLumpsum: boolean;
  takesSIP: boolean;
  givesBack: boolean;
  leastNew: number;
  leastMore: number;
}

/**
 * Drops the first three characters of the full code. The finders match the result together with
 * the fund house's code, not alone.
 */
const mfuCode = (scheme: Scheme) => fullCode(scheme).slice(3);

const newListing = (scheme: Scheme): Listing => {
  const { takesLumpsum, takesSIP, least, leastMore } = termsOf(scheme);
  return {
    scheme,
    option: optionOf(scheme),
    fundCode: houseCode(scheme),
    schemeCode: mfuCode(scheme),
    takesLumpsum,
    takesSIP,
    givesBack: mayLeave(scheme),
    leastNew: least,
    leastMore,
  };
};

export const listings = everyScheme.map(newListing);

/** A new offer's units can neither be sold nor added to until they trade. */
const notTrading = { takesLumpsum: false, takesSIP: false, givesBack: false };

export const listingOf = (scheme: Scheme): Listing =>
  listings.find((listing) => listing.scheme === scheme) ?? { ...newListing(scheme), ...notTrading };

export const findListing = (fundCode: string, schemeCode: string) =>
  listings.find((listing) => listing.fundCode === fundCode && listing.schemeCode === schemeCode);

export const offers = newOffers.map((offer) => ({
  offer,
  fundCode: houseCode(offer),
  schemeCode: mfuCode(offer),
  most: offer.least === 5000 ? 200_000 : undefined,
}));

export const findOffer = (fundCode: string, schemeCode: string) =>
  offers.find((offer) => offer.fundCode === fundCode && offer.schemeCode === schemeCode);

const ownDays = '1, 5, 7, 10, 15, 20, 25';

/**
 * One row for each frequency, with min_inst and max_inst bounding the number of installments.
 * min_cum_amt is a separate floor for their sum and can ask for more than the two minimums give:
 * quarterly, 4 times 1500 just reaches 6000, but monthly, 6 times 500 is only half of it.
 */
const planLimits = [
  { sys_freq: 'D', sys_freq_opt: 'A', sys_dates: '', min_amt: 100, min_inst: 30, max_inst: 365, min_cum_amt: 3000 },
  { sys_freq: 'W', sys_freq_opt: 'A', sys_dates: '', min_amt: 500, min_inst: 6, max_inst: 520, min_cum_amt: 3000 },
  { sys_freq: 'F', sys_freq_opt: 'A', sys_dates: '', min_amt: 500, min_inst: 6, max_inst: 260, min_cum_amt: 3000 },
  { sys_freq: 'M', sys_freq_opt: 'S', sys_dates: ownDays, min_amt: 500, min_inst: 6, max_inst: 360, min_cum_amt: 6000 },
  {
    sys_freq: 'Q',
    sys_freq_opt: 'S',
    sys_dates: ownDays,
    min_amt: 1500,
    min_inst: 4,
    max_inst: 120,
    min_cum_amt: 6000,
  },
].map((plan) => ({ ...plan, max_amt: 1_000_000 }));

export type PlanLimits = (typeof planLimits)[number];

const once = (min_amt: number) => [{ min_amt, max_amt: 10_000_000, min_units: 0.1 }];

/** MFU's limits for one kind of transaction: a single row, or one for each frequency of a plan. */
export function thresholds(listing: Listing, transaction: string) {
  const { takesLumpsum, takesSIP, givesBack, leastNew, leastMore } = listing;
  if (transaction === 'B') return takesLumpsum ? once(leastNew) : [];
  if (transaction === 'A') return takesLumpsum ? once(leastMore) : [];
  if (transaction === 'V') return takesSIP ? planLimits : [];
  // The letters left all take units out of a holding, so a scheme that does not give back refuses
  // them together. J and Y are plans, R and O single orders with a minimum of 500; an unknown
  // letter gets an empty list.
  if (!givesBack) return [];
  return /^[JY]$/.test(transaction) ? planLimits : /^[RO]$/.test(transaction) ? once(500) : [];
}

export interface Bank {
  /**
   * Kept as text because leading zeros count: bankFault compares it with the posted text character
   * by character.
   */
  account_no: string;
  bank_name: string;
  micr_code: string;
  ifsc_code: string;
}

const bank = (account_no: string, bank_name: string, micr_code: string, ifsc_code: string): Bank => ({
  account_no,
  bank_name,
  micr_code,
  ifsc_code,
});

/** To which the money of a sale may go, by client. Who is not here has none with MFU. */
export const banks: Partial<Record<string, Bank[]>> = {
  '310403': [bank('002177104471', 'Konkan Navkar Bank', '560240005', 'KNVB0001042')],
  '520781': [
    bank('002177190832', 'Konkan Navkar Bank', '400240011', 'KNVB0001076'),
    bank('91700288140', 'Mandara Bank', '400241020', 'MDLB0001059'),
  ],
};
