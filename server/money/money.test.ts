/*
 * Checks the yearly return, the order in which units are sold and the choice of the folio they
 * leave. Each test of folios builds its own Portfolio, so that what it sells or buys does not
 * reach the other.
 */
import { expect, test } from 'vitest';

import { Portfolio, priceOf } from './portfolio';
import { xirr } from './xirr';

test('the yearly return weighs each payment by its time', () => {
  expect(
    xirr([
      { daysAgo: 365, amount: -1000 },
      { daysAgo: 0, amount: 1100 },
    ]),
  ).toBeCloseTo(10, 6);
  // At 20 per cent the older payment grows to 1,440 and the younger to 1,200.
  const twoYears = [
    { daysAgo: 730, amount: -1000 },
    { daysAgo: 365, amount: -1000 },
    { daysAgo: 0, amount: 1.2 * 1000 + 1.44 * 1000 },
  ];
  expect(xirr(twoYears)).toBeCloseTo(20, 6);
  expect(
    xirr([
      { daysAgo: 365, amount: -1000 },
      { daysAgo: 0, amount: 800 },
    ]),
  ).toBeCloseTo(-20, 6);
});

test('the first units bought are the first sold', () => {
  const portfolio = new Portfolio();
  const folio = portfolio.folios.find(({ instant }) => instant)!;
  const [first, second] = folio.transactions;
  // Enough for the whole first purchase and half of the second, so half the second's cost must
  // remain.
  portfolio.redeem(folio, Number(first.units.plus(second.units.div(2)).times(priceOf(folio.scheme))));
  expect(Number(portfolio.holding(folio).cost)).toBe(Number(second.amount) / 2);
});

test('a move leaves the folio that its line names, or the only one; among several others none', () => {
  const portfolio = new Portfolio();
  const first = portfolio.folios.find(({ instant }) => instant)!;
  const { client, scheme } = first;
  const leftFor = (into: string) => portfolio.findLeft(client, into, scheme);
  expect(leftFor('0')).toBe(first);
  const second = portfolio.open(client, scheme);
  // The second folio is still empty and does not count, which leaves the first as the only one.
  expect(leftFor(second.number)).toBe(first);
  portfolio.buy(second, 10_000);
  expect(leftFor(second.number)).toBe(second);
  // Both hold units now, and neither has the number 0.
  expect(leftFor('0')).toBeUndefined();
});
