/**
 * Describes the calculators and research tools as plain data: what to show, which example values
 * to start with and how to work out the result. The formulas are script in strings, so TypeScript
 * does not check them, and the text of `formulas` has to be in scope where one of them runs.
 * Calculators that save towards a sum share `toSave`, which in turn shares `returns`.
 */
export interface Tool {
  title: string;
  serialValue: string;
  /**
   * A bare file name without a folder. Tools may share one, as `tool-star.svg` shows.
   */
  picture: string;
}

/**
 * What is typed in is not yet what the formula takes: 20 years have to become `n` = 240 months,
 * and the yearly per cent a monthly fraction `r`.
 */
export interface Calculator extends Tool {
  /** What is typed in, with an example; a rate in per cent a year and a number of years follow it. */
  amount: [label: string, example: number];
  /**
   * Per cent as typed, so 12 and not 0.12. Where the label says “above inflation”, the result is
   * in today's money.
   */
  rate: [label: string, example: number];
  /**
   * The delay formula counts `n - 12` months, so it needs at least one year.
   */
  years: number;
  result: string;
  /** In script: of the amount `a`, the monthly rate `r` and the months `n`. `sip` and `now` are below. */
  formula: string;
}

/** What a rupee a month grows to, and what a rupee a month is worth today. */
export const formulas = `
  const sip = (r, n) => r ? (((1 + r) ** n - 1) / r) * (1 + r) : n;
  const now = (r, n) => r ? (1 - (1 + r) ** -n) / r : n;`;

/**
 * The annotation keeps this a pair; without it the type would widen to an array that `rate` does
 * not accept.
 */
const returns: Calculator['rate'] = ['Return a year (%)', 12];
/**
 * Turns the growth of a monthly rupee round to find the payment. For 250,000 in 24 months at `r` =
 * 0.01, `sip` gives about 27.24, so some 9,177 a month are needed; at `r` = 0 it gives 24, which
 * makes 10,417.
 */
const toSave = { rate: returns, result: 'Monthly SIP', formula: 'a / sip(r, n)' };

// prettier-ignore
export const calculators: Calculator[] = [
  { title: 'SIP Calculator', serialValue: 'SIPCal', picture: 'tool-growth.svg', amount: ['Monthly SIP (₹)', 10_000], rate: returns, years: 10, result: 'Worth in the end', formula: 'a * sip(r, n)' },
  { title: 'Lumpsum Calculator', serialValue: 'Lumpsum', picture: 'tool-coins.svg', amount: ['Investment (₹)', 100_000], rate: returns, years: 10, result: 'Worth in the end', formula: 'a * (1 + r) ** n' },
  { title: 'Cost of SIP Delay', serialValue: 'SIPDelay', picture: 'category-short-duration.svg', amount: ['Monthly SIP (₹)', 10_000], rate: returns, years: 20, result: 'Lost by starting a year later', formula: 'a * (sip(r, n) - sip(r, n - 12))' },
  { title: 'Become a Crorepati', serialValue: 'Crorepati', picture: 'tool-star.svg', amount: ['Amount wished for (₹)', 10_000_000], years: 20, ...toSave },
  { title: 'Retirement Planning', serialValue: 'RetirementPlan', picture: 'goal-retirement.svg', amount: ['Monthly expenses (₹)', 60_000], rate: ['Return above inflation (%)', 2], years: 25, result: 'Savings needed', formula: 'a * now(r, n)' },
  { title: 'Education Planning', serialValue: 'EducationPlan', picture: 'goal-education.svg', amount: ['Cost of the degree (₹)', 2_400_000], years: 12, ...toSave },
  { title: 'Marriage Planning', serialValue: 'MarriagePlan', picture: 'tool-rings.svg', amount: ['Cost of the wedding (₹)', 1_500_000], years: 8, ...toSave },
  { title: 'House Planning', serialValue: 'HousePlan', picture: 'goal-house.svg', amount: ['Down payment (₹)', 2_000_000], years: 7, ...toSave },
  { title: 'Car Planning', serialValue: 'CarPlan', picture: 'tool-car.svg', amount: ['Price of the car (₹)', 900_000], years: 4, ...toSave },
  { title: 'Vacation Planning', serialValue: 'VacationPlan', picture: 'tool-sun.svg', amount: ['Cost of the trip (₹)', 250_000], years: 2, ...toSave },
  { title: 'Life Insurance Need', serialValue: 'LifeInsurance', picture: 'category-tax-saver.svg', amount: ['Monthly income to replace (₹)', 80_000], rate: ['Return above inflation (%)', 2], years: 15, result: 'Cover needed', formula: 'a * now(r, n)' },
  { title: 'EMI Calculator', serialValue: 'EMICal', picture: 'tool-loan.svg', amount: ['Loan (₹)', 3_000_000], rate: ['Interest a year (%)', 8.5], years: 20, result: 'Monthly instalment', formula: 'a / now(r, n)' },
  { title: 'SWP Calculator', serialValue: 'SWPCal', picture: 'tool-payout.svg', amount: ['Savings (₹)', 5_000_000], rate: ['Return a year (%)', 8], years: 20, result: 'Monthly withdrawal', formula: 'a / now(r, n)' },
];

// prettier-ignore
export const researchTools: Tool[] = [
  { title: 'Top Performing Schemes', serialValue: 'TopPer', picture: 'tool-star.svg' },
  { title: 'SIP Performance', serialValue: 'SIPPer', picture: 'tool-growth.svg' },
  { title: 'NAV Finder', serialValue: 'NAVFinder', picture: 'tool-search.svg' },
  { title: 'Scheme Information', serialValue: 'Scheme', picture: 'category-flexi-cap.svg' },
];
