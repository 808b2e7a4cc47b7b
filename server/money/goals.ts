/*
 * Measures the folios mapped to a goal against its target, today and in each year up to its end.
 * savedFor picks the folios and sums their value; planOf starts from that, lets it grow together
 * with the live SIPs, then adds the payments the goal merely plans. The last year of that second
 * row decides shortfall, achievability and what more is needed. Sums are exact until they become
 * plain numbers for the powers, and most leave as text.
 */
import type { Goal } from '../data/holdings';

import { grouped, sumOf } from './amounts';
import { figuresOf } from './figures';
import { isOutFlow, type Folio, type Portfolio } from './portfolio';

/** What the planner reckons with, in per cent a year. */
const inflation = 6;
const growth = 10;

/**
 * Negative years reckon backwards: a target of 106 due in one year costs after(106, -1, 6) = 100
 * today.
 */
const after = (amount: number, years: number, rate: number) => amount * (1 + rate / 100) ** years;

/** What monthly payments of one rupee come to. */
const savings = (years: number) => {
  // The twelfth root, not a twelfth of the rate, so that twelve months make exactly one year's
  // growth. Each payment comes at the end of its month: no years give 0, one year gives about
  // 12.54 for 12 rupees paid.
  const monthly = (1 + growth / 100) ** (1 / 12) - 1;
  return ((1 + monthly) ** (12 * years) - 1) / monthly;
};

/** What lies aside for a goal, and which part of its target that is. */
export function savedFor(portfolio: Portfolio, { folios, target }: Goal) {
  // Several holdings may share a folio number, and each of them counts.
  const mapped = portfolio.folios.filter(({ number }) => folios.includes(number));
  const { value } = figuresOf(portfolio, mapped);
  // Not capped, so a goal may show 150; a target of zero makes the division throw.
  return { mapped, value, percent: Number(value.div(target).times(100).round(0)) };
}

/** What went into a folio beside its instalments. */
export const oneTimeIn = ({ transactions }: Folio) =>
  sumOf(transactions.filter((one) => one.kind !== 'SIP Purchase' && !isOutFlow(one)).map(({ amount }) => amount));

/** What a folio's SIPs bring. */
export const monthlyIn = (portfolio: Portfolio, folio: Folio) =>
  sumOf(portfolio.liveSIPs(folio).map(({ amount }) => amount));

/**
 * The share is what one rupee grows to by the end. A shortfall of 1,25,405 after one year, at
 * 12.54 for each monthly rupee, asks for about 10,000 a month.
 */
const needed = (shortfall: number, share: number) => (shortfall > 0 ? grouped(shortfall / share) : 'Not Required');

/** How far a goal's money will carry, year by year. */
export function planOf(portfolio: Portfolio, goal: Goal) {
  const { mapped, value, percent } = savedFor(portfolio, goal);
  const monthly = Number(sumOf(mapped.map((folio) => monthlyIn(portfolio, folio))));
  // Boolean makes a missing flag false, so such a payment counts as a lump sum instead of dropping
  // out of both sums.
  const planned = (isMonthly: boolean) =>
    Number(sumOf(goal.planned.filter((one) => Boolean(one.isMonthly) === isMonthly).map(({ amount }) => amount)));
  const [plannedSip, plannedLumpSum] = [planned(true), planned(false)];

  // One entry more than there are years: place 0 is today, and place goal.years is the end, which
  // the shortfall reads.
  const years = Array.from({ length: goal.years + 1 }, (_, year) => year);
  const achieved = years.map((year) => after(Number(value), year, growth) + monthly * savings(year));
  const withPlanned = years.map(
    (year, index) => achieved[index] + after(plannedLumpSum, year, growth) + plannedSip * savings(year),
  );
  // Negative for a surplus; the text beside it tells which, so the amount is shown without its
  // sign.
  const shortfall = goal.target - withPlanned[goal.years];
  const list = (amounts: number[]) => amounts.map((amount) => amount.toFixed(2)).join(',');
  return {
    mapped,
    value,
    percent,
    summary: {
      yearStr: years.map((year) => portfolio.today.add(year, 'year').year()).join(','),
      yearWiseCostStr: list(years.map((year) => after(goal.target, year - goal.years, inflation))),
      achievedWithFutureGraphData: list(withPlanned),
      achievedGraphData: list(achieved),
      achievability: Math.min(100, Math.round((100 * withPlanned[goal.years]) / goal.target)),
      requiredSip: needed(shortfall, savings(goal.years)),
      requiredLumpmSum: needed(shortfall, after(1, goal.years, growth)),
      shortFallSurplusDivText: shortfall > 0 ? 'Shortfall' : 'Surplus',
      shortFallValue: grouped(Math.abs(shortfall)),
      mappedCostSip: grouped(monthly),
      mappedCostLumpSum: grouped(sumOf(mapped.map(oneTimeIn))),
      plannedSip: grouped(plannedSip),
      plannedLumpSum: grouped(plannedLumpSum),
    },
  };
}
