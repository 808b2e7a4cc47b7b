/*
 * Supplies sample investments: folios on the platform, folios held elsewhere, and the goals that
 * clients save for. Times are written as months or years from now instead of dates, so the rows
 * keep their age whenever they are read. Rows are tied together by plain strings, a client's id
 * and a folio's number, which the compiler cannot check against each other. manyFolios fills one
 * client's long list by rule, and sampleFolios calls it while the module loads, so schemeKeys and
 * manyFolios must stand above that table.
 */
import { schemes, type SchemeKey } from './schemes';

/**
 * Purchases and a SIP may stand together in one folio, or either alone. Months count backwards, so
 * a SIP's start is the larger number: folio 10311790 runs from 88 to 29 months ago, a span of 59
 * months, and has ended.
 */
export interface SampleFolio {
  /**
   * A goal finds its folios by this number, so it has to be unique. manyFolios counts up from its
   * first number: 60 folios from 88120401 end at 88120460, and no other row may use a number in
   * that range.
   */
  number: string;
  /**
   * The id of a client in people.ts.
   */
  client: string;
  scheme: SchemeKey;
  /** Purchases as [months ago, rupees]. */
  purchases?: [number, number][];
  /** Instalments from `from` months ago until `until` months ago; without `until` the SIP is live. */
  sip?: { amount: number; day: number; from: number; until?: number };
  /** The client may draw on it at once through the instant-withdrawal service. */
  instant?: boolean;
  /** The mode of holding, where it is not the client's alone. */
  heldBy?: 'JO' | 'AS';
  /**
   * Given only for folio 10294418, which is held 'JO'. The folios held 'AS' name nobody here, so a
   * reader must allow for its absence even where heldBy is set.
   */
  jointHolders?: string[];
}

/**
 * manyFolios picks from this list by place modulo its length, so the order of the keys in schemes
 * decides which fund a generated folio gets. Object.keys returns plain strings, hence the cast.
 */
const schemeKeys = Object.keys(schemes) as SchemeKey[];

/** Small purchases in every scheme by turns, for who has been with many fund houses. */
export const manyFolios = (client: string, first: number, folios: number, transactions = folios): SampleFolio[] =>
  Array.from({ length: folios }, (_, place) => ({
    number: String(first + place),
    client,
    scheme: schemeKeys[place % schemeKeys.length],
    purchases: Array.from({ length: Math.ceil((transactions - place) / folios) }, (_, turn) => [
      2 + ((place + 7 * turn) % 90),
      20_000 + 500 * (place % 40),
    ]),
  }));

// prettier-ignore
export const sampleFolios: SampleFolio[] = [
  { number: '10294417', client: '310401', scheme: 'largeCap', purchases: [[74, 700000]], sip: { amount: 15000, day: 5, from: 96 } },
  { number: '55810263', client: '310401', scheme: 'midCap', sip: { amount: 10000, day: 10, from: 58 } },
  { number: '10294418', client: '310401', scheme: 'balanced', purchases: [[41, 600000], [17, 300000]], heldBy: 'JO', jointHolders: ['Sunita Nadkarni'] },
  { number: '70331946', client: '310401', scheme: 'transport', purchases: [[9, 350000]] },
  { number: '10294425', client: '310401', scheme: 'liquid', purchases: [[7, 180000], [2, 60000]], instant: true },

  { number: '31870052', client: '310402', scheme: 'flexiCap', purchases: [[52, 250000]], sip: { amount: 12000, day: 7, from: 72 } },
  { number: '10311790', client: '310402', scheme: 'taxSaver', sip: { amount: 5000, day: 7, from: 88, until: 29 } },
  { number: '70340028', client: '310402', scheme: 'shortTerm', purchases: [[26, 500000]] },

  { number: '31904476', client: '310403', scheme: 'index', sip: { amount: 10000, day: 3, from: 38 } },
  { number: '55867719', client: '310403', scheme: 'smallCap', sip: { amount: 5000, day: 15, from: 25 } },

  { number: '31918830', client: '310404', scheme: 'flexiCap', purchases: [[22, 50000]], sip: { amount: 3000, day: 12, from: 19 } },

  { number: '10177365', client: '310405', scheme: 'balanced', purchases: [[63, 500000]] },
  { number: '70218804', client: '310405', scheme: 'shortTerm', purchases: [[48, 700000], [13, 300000]] },

  { number: '31960215', client: '310407', scheme: 'index', purchases: [[31, 40000]], sip: { amount: 2000, day: 2, from: 30 } },
  ...manyFolios('310408', 88120401, 60).map((folio) => ({ ...folio, heldBy: 'AS' as const })),

  { number: '31655208', client: '520771', scheme: 'flexiCap', purchases: [[80, 900000], [33, 500000]], sip: { amount: 25000, day: 5, from: 64 } },
  { number: '55700914', client: '520771', scheme: 'smallCap', purchases: [[44, 400000]] },
  { number: '10150082', client: '520771', scheme: 'liquid', purchases: [[4, 350000]], instant: true },
  { number: '10150093', client: '520772', scheme: 'balanced', purchases: [[57, 1200000]] },
  { number: '70199341', client: '520772', scheme: 'transport', purchases: [[6, 200000]] },
  { number: '10150204', client: '520781', scheme: 'liquid', purchases: [[15, 400000], [3, 250000]] },
  { number: '10150211', client: '520781', scheme: 'largeCap', purchases: [[58, 300000]] },
  { number: '10150228', client: '520781', scheme: 'taxSaver', purchases: [[20, 150000]] },
  { number: '31661409', client: '520782', scheme: 'flexiCap', sip: { amount: 6000, day: 7, from: 40 }, heldBy: 'AS' },
  { number: '31661147', client: '520773', scheme: 'index', sip: { amount: 8000, day: 10, from: 16 } },
];

/** What clients hold elsewhere. The platform learns of it from their statements. */
// prettier-ignore
export const heldAwayFolios: SampleFolio[] = [
  { number: '40127755', client: '310401', scheme: 'smallCap', purchases: [[39, 240000], [12, 110000]] },
  { number: '40127790', client: '310401', scheme: 'transport', purchases: [[14, 150000]] },
  { number: '77120034', client: '310401', scheme: 'taxSaver', sip: { amount: 5000, day: 20, from: 44 } },
  { number: '40381102', client: '310402', scheme: 'balanced', purchases: [[27, 400000]] },
];

/**
 * A step that is planned for a goal but not yet among its folios.
 */
export interface PlannedInvestment {
  name: string;
  /**
   * Rupees, paid once unless isMonthly is set: 40000 with the flag is an amount for each month,
   * 900000 without it a single sum.
   */
  amount: number;
  isMonthly?: boolean;
  /** Months until the client and the distributor meet about it. */
  meetsIn: number;
  /**
   * Free text to the compiler; the rows use 'MUTUAL FUND' and 'FIXED DEPOSIT', in capitals.
   */
  type: string;
}

export interface Goal {
  id: number;
  client: string;
  name: string;
  /**
   * A key of the table in pictures.ts; two goals may share one picture.
   */
  image: string;
  /** Rupees needed in the goal's year. */
  target: number;
  /** Years from now until the money is needed, and months since it was planned. */
  years: number;
  /**
   * In months, while the field above is in years. Goal 8101 has 5 years, or 60 months, to go and
   * was planned 31 months ago, which makes 91 months from plan to payment.
   */
  age: number;
  /**
   * Numbers from sampleFolios, not necessarily the client's own: goal 8101 belongs to 310401 but
   * counts folio 31870052 of 310402, from the same family. Looking only among the goal owner's
   * folios would miss it.
   */
  folios: string[];
  /**
   * Empty, never left out, when nothing is planned.
   */
  planned: PlannedInvestment[];
}

// prettier-ignore
export const sampleGoals: Goal[] = [
  { id: 8101, client: '310401', name: 'Retirement at 60', image: 'goal-retirement.svg', target: 15000000, years: 5, age: 31, folios: ['10294417', '10294418', '31870052'], planned: [
    { name: 'Triveni Flexi Cap Fund - Growth', amount: 40000, isMonthly: true, meetsIn: 2, type: 'MUTUAL FUND' },
    { name: 'Bonus of the coming year', amount: 900000, meetsIn: 5, type: 'FIXED DEPOSIT' },
  ] },
  { id: 8102, client: '310401', name: 'Tanvi’s degree', image: 'goal-education.svg', target: 2400000, years: 2, age: 20, folios: ['55810263', '31918830'], planned: [] },
  { id: 8103, client: '310401', name: 'House in the hills', image: 'goal-house.svg', target: 5000000, years: 9, age: 7, folios: ['70340028', '10311790'], planned: [
    { name: 'Palash Emerging Leaders Fund - Growth', amount: 8000, isMonthly: true, meetsIn: 1, type: 'MUTUAL FUND' },
  ] },
  { id: 8201, client: '520771', name: 'Freya’s studio', image: 'goal-house.svg', target: 4000000, years: 4, age: 15, folios: ['31655208'], planned: [] },
];
