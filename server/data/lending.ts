/** What the lending partner asks and offers. */
export const lendingMaster = {
  genderType: { Male: 1, Female: 2, Other: 3 },
  maritalStatus: { Single: 1, Married: 2, Other: 3 },
  accountTypes: { Savings: 1, Current: 2 },
  stateList: ['Goa', 'Gujarat', 'Karnataka', 'Kerala', 'Maharashtra', 'Tamil Nadu', 'Telangana', 'Other'],
  investorDocumentTypes: { pan_card: 1, aadhaar_front: 1, aadhaar_back: 1 },
  duzozeInfo: {
    fmppDetails: {
      header: 'Lend a little to many',
      detail:
        'FMPP stands for Fixed Maturity Peer-to-peer Plan. Your money goes out in small loans to hundreds of salaried borrowers, and comes back with interest on the day that you know from the start.\n\nBorrowers may fail to pay. Neither the return nor your money is guaranteed.',
    },
  },
};

export interface LendingScheme {
  /**
   * The digits at the end repeat the tenure in months.
   */
  _id: string;
  schemeName: string;
  platform: string;
  /** In months. */
  tenure: number;
  /** Per cent for the whole tenure. */
  expected_roi: number;
  /**
   * Per cent a year with compounding, so it follows from the two fields above but is written by
   * hand: 4.6 in 6 months gives 1.046 squared, about 9.4 a year, and 24 in 24 months gives the
   * square root of 1.24, about 11.4. Whoever changes tenure or expected_roi has to work it out
   * again.
   */
  annualized_yield: number;
  investment_type: string;
  min_investment: number;
  /**
   * The bounds of an investment, in rupees; the minimum must not exceed this.
   */
  max_investment: number;
}

/**
 * Shared by the three schemes through the shorthand property, so one change here renames it in
 * each of them.
 */
const platform = 'Setu Lending';

// prettier-ignore
export const lendingSchemes: LendingScheme[] = [
  { _id: 'fmpp-06', schemeName: 'FMPP Half Year', platform, tenure: 6, expected_roi: 4.6, annualized_yield: 9.4, investment_type: 'Growth', min_investment: 10000, max_investment: 500000 },
  { _id: 'fmpp-12', schemeName: 'FMPP One Year', platform, tenure: 12, expected_roi: 10.5, annualized_yield: 10.5, investment_type: 'Growth', min_investment: 10000, max_investment: 1000000 },
  { _id: 'fmpp-24', schemeName: 'FMPP Two Years', platform, tenure: 24, expected_roi: 24, annualized_yield: 11.4, investment_type: 'Growth', min_investment: 25000, max_investment: 1000000 },
];

/**
 * The picture is a key of the table in pictures.ts.
 */
export const lendingBanners = [{ title: 'Lending, explained', img: 'banner-lending.svg', redirect: '/lending/about' }];
