/** Shares that companies offer for the first time. Days count from today, so that there are always some to bid for. */
export interface Issue {
  symbol: string;
  name: string;
  issueType: 'EQUITY' | 'DEBT';
  /**
   * Empty for an ordinary issue, and for the bonds too.
   */
  subType: '' | 'SME';
  /**
   * Negative once the day has passed. An issue with -1 here and 2 below opened yesterday and
   * closes the day after tomorrow; 4 and 7 is still to come, and -12 and -9 is over.
   */
  opens: number;
  /**
   * Counted from today as well, not from the opening, so it must not be smaller than the field
   * above.
   */
  closes: number;
  minPrice: number;
  /**
   * Equal to minPrice where there is no range to bid in, as for the bonds at 1000.
   */
  maxPrice: number;
  lotSize: number;
  /**
   * Counted in shares, not in lots, and a whole multiple of lotSize in each row. TEJASTOOL asks
   * for 2400 with lots of 1200, so two lots, which cost 297600 rupees at the highest price of 124.
   */
  minBidQuantity: number;
  issueSize: number;
  /** Who may pay by UPI: "IND" are private investors. */
  upiFor: string[];
}

// prettier-ignore
export const sampleIssues: Issue[] = [
  { symbol: 'PANCHFOOD', name: 'Panchvati Foods Ltd', issueType: 'EQUITY', subType: '', opens: -1, closes: 2, minPrice: 304, maxPrice: 321, lotSize: 46, minBidQuantity: 46, issueSize: 8420000000, upiFor: ['IND', 'EMP'] },
  { symbol: 'MEGHDOOT', name: 'Meghdoot Cold Chain Logistics Ltd', issueType: 'EQUITY', subType: '', opens: 4, closes: 7, minPrice: 88, maxPrice: 93, lotSize: 160, minBidQuantity: 160, issueSize: 3150000000, upiFor: ['IND'] },
  { symbol: 'TEJASTOOL', name: 'Tejas Toolings Ltd', issueType: 'EQUITY', subType: 'SME', opens: -2, closes: 1, minPrice: 118, maxPrice: 124, lotSize: 1200, minBidQuantity: 2400, issueSize: 412000000, upiFor: ['IND'] },
  { symbol: 'KOSHIKA', name: 'Koshika Diagnostics Ltd', issueType: 'EQUITY', subType: '', opens: -2, closes: 3, minPrice: 540, maxPrice: 568, lotSize: 26, minBidQuantity: 26, issueSize: 12600000000, upiFor: ['IND'] },
  { symbol: 'GIRIJACER', name: 'Girija Ceramics Ltd', issueType: 'EQUITY', subType: '', opens: -12, closes: -9, minPrice: 211, maxPrice: 222, lotSize: 67, minBidQuantity: 67, issueSize: 5230000000, upiFor: ['IND'] },
  { symbol: 'ARVPOWER', name: 'Aravalli Power Ltd', issueType: 'EQUITY', subType: '', opens: -30, closes: -27, minPrice: 71, maxPrice: 75, lotSize: 200, minBidQuantity: 200, issueSize: 21000000000, upiFor: ['IND'] },
  { symbol: 'SETU81', name: 'Setu Road Finance 8.1% Bonds', issueType: 'DEBT', subType: '', opens: -1, closes: 5, minPrice: 1000, maxPrice: 1000, lotSize: 10, minBidQuantity: 10, issueSize: 2000000000, upiFor: ['IND'] },
  { symbol: 'NILGIRIRT', name: 'Nilgiri Estates Trust', issueType: 'EQUITY', subType: '', opens: -1, closes: 2, minPrice: 99, maxPrice: 100, lotSize: 150, minBidQuantity: 150, issueSize: 9900000000, upiFor: ['EMP'] },
];
