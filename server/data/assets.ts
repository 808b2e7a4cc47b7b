/** What the sample family owns outside mutual funds, as it was bought. What it is worth follows in `money/wealth.ts`. */
export interface Asset {
  /**
   * The number by which the reports are asked for a member. One member may own many assets, and
   * nothing here numbers them.
   */
  client: string;
  /**
   * The type decides which optional fields a row fills, though the compiler does not check it.
   * Equity, commodities, real estate and Fabits trades have `quantity` and `value`; post office
   * schemes and both sorts of deposit have `rate` and `term`; the PMS has a `value` but no
   * quantity.
   */
  type:
    | 'Equity'
    | 'Post Office'
    | 'FD/Bonds'
    | 'Commodity'
    | 'Real Estate'
    | 'PMS and Alt Investment'
    | 'FD (Fixerra)'
    | 'Equi Trade (Fabits)';
  /**
   * Not unique, even within one member and type: 310401 has two deposits with Sarayu Small Finance
   * Bank, which differ in cost, age, rate and term.
   */
  name: string;
  /** The exchange, the issuer, or what kind of thing it is. */
  kind: string;
  /** Of the account, folio or receipt. */
  number?: string;
  /**
   * Rupees for the whole purchase, not for one share or gram, and `value` is a total as well. The
   * 150 Konark Bank shares cost 184,500, or 1,230 each, and are worth 276,225, a gain of 91,725.
   */
  cost: number;
  /** Months since it was bought. */
  age: number;
  /** Shares, grams or square feet. */
  quantity?: number;
  /** Today's value of what has a market. */
  value?: number;
  /** Per cent a year of what earns interest, and the months for which it is placed. */
  rate?: number;
  /**
   * Counted from the purchase, as `age` is, so the difference is what remains: the deposit
   * FD00918244 is 14 months into 36 and has 22 to go. In the sample no age reaches its term, so
   * nothing has matured yet.
   */
  term?: number;
}

// prettier-ignore
export const sampleAssets: Asset[] = [
  { client: '310401', type: 'Equity', name: 'Konark Bank Ltd', kind: 'NSE', cost: 184500, age: 38, quantity: 150, value: 276225 },
  { client: '310401', type: 'Equity', name: 'Varuna Motors Ltd', kind: 'BSE', cost: 96800, age: 15, quantity: 40, value: 81320 },
  { client: '310401', type: 'Equity', name: 'Indravati Software Services Ltd', kind: 'NSE', cost: 228000, age: 61, quantity: 80, value: 402400 },
  { client: '310401', type: 'Post Office', name: 'Public Provident Fund', kind: 'PPF', number: 'PO-4471-0921', cost: 750000, age: 74, rate: 7.1, term: 180 },
  { client: '310401', type: 'FD/Bonds', name: 'Fixed Deposit', kind: 'Konark Bank', number: 'FD00918244', cost: 500000, age: 14, rate: 7.25, term: 36 },
  { client: '310401', type: 'FD/Bonds', name: '8.1% Infrastructure Bond', kind: 'Setu Road Finance', number: 'BN-22017', cost: 300000, age: 29, rate: 8.1, term: 60 },
  { client: '310401', type: 'Commodity', name: 'Gold 24 K', kind: 'Gold', cost: 412000, age: 27, quantity: 66, value: 677490 },
  { client: '310401', type: 'Real Estate', name: 'Lakeview Residency, Flat 702', kind: 'Apartment', cost: 6200000, age: 96, quantity: 1180, value: 9794000 },
  { client: '310401', type: 'PMS and Alt Investment', name: 'Trishul Concentrated Equity', kind: 'PMS', number: 'TR-50118', cost: 5000000, age: 19, value: 4738200 },
  { client: '310401', type: 'FD (Fixerra)', name: 'Sarayu Small Finance Bank', kind: 'Deposit', cost: 200000, age: 8, rate: 8.2, term: 24 },
  { client: '310401', type: 'FD (Fixerra)', name: 'Sarayu Small Finance Bank', kind: 'Deposit', cost: 100000, age: 3, rate: 8, term: 12 },
  { client: '310401', type: 'FD (Fixerra)', name: 'Mahanadi Finance Ltd', kind: 'Deposit', cost: 150000, age: 11, rate: 8.4, term: 36 },
  { client: '310401', type: 'Equi Trade (Fabits)', name: 'Konark Bank Ltd', kind: 'NSE', cost: 61400, age: 6, quantity: 35, value: 64452.5 },
  { client: '310401', type: 'Equi Trade (Fabits)', name: 'Garuda Airways Ltd', kind: 'NSE', cost: 48250, age: 9, quantity: 25, value: 39187.5 },

  { client: '310402', type: 'Commodity', name: 'Gold 22 K', kind: 'Gold', cost: 235000, age: 58, quantity: 52, value: 489320 },
  { client: '310402', type: 'FD/Bonds', name: 'Senior Deposit', kind: 'Konark Bank', number: 'FD00931170', cost: 400000, age: 5, rate: 7.4, term: 24 },
  { client: '310405', type: 'Post Office', name: 'Senior Citizens Savings Scheme', kind: 'SCSS', number: 'PO-4471-1388', cost: 1500000, age: 21, rate: 8.2, term: 60 },

  { client: '520771', type: 'Equity', name: 'Varuna Motors Ltd', kind: 'BSE', cost: 302500, age: 44, quantity: 125, value: 254125 },
  { client: '520771', type: 'Real Estate', name: 'Sethna House, Ground Floor', kind: 'House', cost: 8400000, age: 115, quantity: 1640, value: 21320000 },
  { client: '520771', type: 'FD/Bonds', name: 'Fixed Deposit', kind: 'Godavari Bank', number: '7701-8832', cost: 900000, age: 10, rate: 7.1, term: 36 },
];

/**
 * Like the assets, policies carry ages in months and no dates, so the sample does not grow stale
 * as the calendar moves on.
 */
export interface Policy {
  client: string;
  /**
   * Only the 'Vehicle' row of the sample has a `plate`.
   */
  type: 'Life Insurance' | 'Mediclaim' | 'Accidental' | 'Vehicle' | 'Others';
  company: string;
  /**
   * Two members may hold the same scheme, as with Suraksha Term Shield; the policy number tells
   * them apart.
   */
  scheme: string;
  /**
   * Text, because insurers mix in letters, dashes and slashes, as in 'ARG/FF/220871'. Whoever puts
   * it into a URL has to encode it.
   */
  number: string;
  /**
   * Rupees insured in all, while the premium is for one year: 15,000,000 of cover costs 28,400 a
   * year.
   */
  cover: number;
  /** Rupees a year. */
  premium: number;
  /** Months since its first day, and the months for which it holds. */
  age: number;
  /**
   * Months left are `term` less `age`: 300 - 87 = 213 for the first life policy, 12 - 7 = 5 for
   * the first Mediclaim one. Sample ages stay below the term, so no policy has run out.
   */
  term: number;
  /** Of an insured vehicle. */
  plate?: string;
}

// prettier-ignore
export const samplePolicies: Policy[] = [
  { client: '310401', type: 'Life Insurance', company: 'Suraksha Life', scheme: 'Suraksha Term Shield', number: 'SL-7740-2216', cover: 15000000, premium: 28400, age: 87, term: 300 },
  { client: '310401', type: 'Life Insurance', company: 'Akshay Life', scheme: 'Akshay Endowment Plus', number: 'AK-118-45021', cover: 1000000, premium: 46200, age: 130, term: 240 },
  { client: '310401', type: 'Mediclaim', company: 'Arogya General Insurance', scheme: 'Family Floater Gold', number: 'ARG/FF/220871', cover: 1500000, premium: 34650, age: 7, term: 12 },
  { client: '310401', type: 'Vehicle', company: 'Raksha Motor Insurance', scheme: 'Varuna Meteor 1.5', number: 'RMI-5521908', cover: 645000, premium: 14820, age: 10, term: 12, plate: 'KA 03 MX 4417' },
  { client: '310402', type: 'Mediclaim', company: 'Arogya General Insurance', scheme: 'Critical Care', number: 'ARG/CC/119406', cover: 1000000, premium: 11900, age: 2, term: 12 },
  { client: '310402', type: 'Accidental', company: 'Suraksha General', scheme: 'Personal Accident Cover', number: 'SG-PA-30877', cover: 2500000, premium: 3150, age: 4, term: 12 },
  { client: '310402', type: 'Others', company: 'Suraksha General', scheme: 'Home Contents Cover', number: 'SG-HC-77120', cover: 800000, premium: 2480, age: 9, term: 12 },
  { client: '520771', type: 'Life Insurance', company: 'Suraksha Life', scheme: 'Suraksha Term Shield', number: 'SL-6093-1187', cover: 20000000, premium: 51200, age: 66, term: 240 },
  { client: '520771', type: 'Mediclaim', company: 'Arogya General Insurance', scheme: 'Family Floater Platinum', number: 'ARG/FP/340092', cover: 2500000, premium: 58300, age: 3, term: 12 },
];

/** A loan for which folios are pledged. */
export interface CreditLine {
  /**
   * A member may have several lines: 310405 has two, with different lenders.
   */
  client: string;
  lender: string;
  number: string;
  /** Per cent a year. */
  rate: number;
  /**
   * The most that can be drawn, in rupees. What is still free is `limit` less `drawn`, for
   * LAMF-20841 450,000 - 120,000 = 330,000.
   */
  limit: number;
  drawn: number;
  /**
   * A fixed figure that does not follow `rate` or `drawn`, so a change to either has to be carried
   * over by hand. For LAMF-20841 it matches 30 days of interest: 120,000 × 10.5% × 30 / 365 is
   * about 1,036.
   */
  interestDue: number;
  /**
   * Kept apart from the interest. SRF-7714-02 owes 85,000 + 787 + 590 = 86,377 in all.
   */
  chargesDue: number;
  /**
   * Folio numbers as text. The type does not tie them to real folios, so a mistyped number still
   * compiles. No folio in the sample is pledged twice.
   */
  folios: string[];
}

// prettier-ignore
export const sampleCreditLines: CreditLine[] = [
  { client: '310401', lender: 'Mahanadi Finance Ltd', number: 'LAMF-20841', rate: 10.5, limit: 450000, drawn: 120000, interestDue: 1036, chargesDue: 0, folios: ['10294418'] },
  { client: '310405', lender: 'Mahanadi Finance Ltd', number: 'LAMF-20877', rate: 10.5, limit: 300000, drawn: 200000, interestDue: 1726, chargesDue: 0, folios: ['10177365'] },
  { client: '310405', lender: 'Setu Road Finance', number: 'SRF-7714-02', rate: 11.25, limit: 400000, drawn: 85000, interestDue: 787, chargesDue: 590, folios: ['70218804'] },
];
