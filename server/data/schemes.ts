export interface Scheme {
  code: string;
  name: string;
  fundHouse: string;
  category: string;
  assetType: 'Equity' | 'Hybrid' | 'Debt';
  /** Today's price of a unit. */
  nav: number;
  /** Per cent since yesterday. */
  today: number;
  /** Per cent a month, whatever the market does. */
  steady: number;
  /** How much of the market's monthly move the fund follows. */
  beta: number;
  /** What the fund's money lies in, in per cent. */
  split: Split;
}

export type Split = Record<'equity' | 'debt' | 'cash', number>;

const split = (equity: number, debt: number): Split => ({ equity, debt, cash: 100 - equity - debt });

/** The market's moves in per cent a month, the latest first; before the last of them they begin again. */
export const marketMoves = [
  1.8, -0.9, 2.4, 0.6, 1.9, -2.7, 3.1, 1.2, -0.4, 2.6, 1.5, -1.8, 2.2, 0.9, 3.4, -3.6, 1.1, 2, 0.3, 2.8, -1.2, 1.7, 2.5,
  -0.6,
];

// prettier-ignore
export const schemes = {
  largeCap: { code: 'SHY101', name: 'Sahyadri Large Cap Fund - Growth', fundHouse: 'Sahyadri', category: 'Large Cap', assetType: 'Equity', nav: 812.4536, today: 0.46, steady: 0.05, beta: 1, split: split(97, 0) },
  flexiCap: { code: 'TRV204', name: 'Triveni Flexi Cap Fund - Growth', fundHouse: 'Triveni', category: 'Flexi Cap', assetType: 'Equity', nav: 164.2187, today: 0.62, steady: 0.18, beta: 1.05, split: split(95, 1) },
  midCap: { code: 'PLS312', name: 'Palash Emerging Leaders Fund - Growth', fundHouse: 'Palash', category: 'Mid Cap', assetType: 'Equity', nav: 97.8044, today: 0.81, steady: 0.32, beta: 1.25, split: split(94, 2) },
  smallCap: { code: 'PLS318', name: 'Palash Small Companies Fund - Growth', fundHouse: 'Palash', category: 'Small Cap', assetType: 'Equity', nav: 71.3392, today: -0.34, steady: 0.36, beta: 1.4, split: split(92, 0) },
  taxSaver: { code: 'SHY140', name: 'Sahyadri Tax Saver Fund - Growth', fundHouse: 'Sahyadri', category: 'Tax Saver', assetType: 'Equity', nav: 236.9015, today: 0.51, steady: 0.1, beta: 1.05, split: split(98, 0) },
  index: { code: 'TRV260', name: 'Triveni Bharat 50 Index Fund - Growth', fundHouse: 'Triveni', category: 'Index', assetType: 'Equity', nav: 31.7726, today: 0.44, steady: 0, beta: 1, split: split(100, 0) },
  transport: { code: 'NLG507', name: 'Neelgiri Transport & Logistics Fund - Growth', fundHouse: 'Neelgiri', category: 'Thematic', assetType: 'Equity', nav: 11.4682, today: -1.27, steady: -2.6, beta: 0.9, split: split(96, 0) },
  balanced: { code: 'SHY170', name: 'Sahyadri Balanced Advantage Fund - Growth', fundHouse: 'Sahyadri', category: 'Hybrid', assetType: 'Hybrid', nav: 58.6103, today: 0.22, steady: 0.32, beta: 0.5, split: split(62, 33) },
  shortTerm: { code: 'NLG610', name: 'Neelgiri Short Duration Fund - Growth', fundHouse: 'Neelgiri', category: 'Short Duration', assetType: 'Debt', nav: 42.1958, today: 0.02, steady: 0.58, beta: 0, split: split(0, 94) },
  liquid: { code: 'SHY190', name: 'Sahyadri Liquid Fund - Growth', fundHouse: 'Sahyadri', category: 'Liquid', assetType: 'Debt', nav: 3418.2264, today: 0.02, steady: 0.52, beta: 0, split: split(0, 82) },
} satisfies Record<string, Scheme>;

export type SchemeKey = keyof typeof schemes;

/** What becomes of a fund's earnings, as MFU and NSE call it, and how codes and names end. */
export const dividendOptions = [
  { name: 'na', cartCode: 'N', reinvest: 'Z', ending: 'GR', words: 'Growth' },
  { name: 'payout', cartCode: 'P', reinvest: 'N', ending: 'DP', words: 'IDCW Payout' },
  { name: 'reinv', cartCode: 'R', reinvest: 'Y', ending: 'DR', words: 'IDCW Reinvestment' },
] as const;

const [growth, ...dividends] = dividendOptions;

/** Each option of a fund is a scheme of its own. That of growth has the fund's code as it is. */
export const everyScheme: Scheme[] = Object.values(schemes).flatMap((scheme) => [
  scheme,
  ...dividends.map(({ ending, words }) => ({
    ...scheme,
    code: scheme.code + ending,
    name: scheme.name.replace(growth.words, words),
  })),
]);

export const schemeWith = (code: string) => everyScheme.find((scheme) => scheme.code === code);

export const optionOf = ({ code }: Scheme) => dividends.find(({ ending }) => code.endsWith(ending)) ?? growth;

/** The code of the fund, which has six letters, and that of its option: exchanges name both. */
export const fullCode = (scheme: Scheme, between = '') => scheme.code.slice(0, 6) + between + optionOf(scheme).ending;
