import { Big } from 'big.js';

import type { Folio, Portfolio } from './portfolio';
import { xirr } from './xirr';

const zero = new Big(0);
const sum = (amounts: Big[]) => amounts.reduce((total, amount) => total.plus(amount), zero);

/** The figures of any set of folios: one folio, a member's or the family's. */
export function figuresOf(portfolio: Portfolio, folios: Folio[]) {
  const holdings = folios.map((folio) => portfolio.holding(folio));
  const invested = sum(holdings.map(({ cost }) => cost));
  const value = sum(holdings.map((holding) => holding.value));
  const dayChange = sum(holdings.map((holding) => holding.dayChange));
  const gain = value.minus(invested);
  const flows = folios.flatMap(({ transactions }) =>
    transactions.map(({ kind, date, amount }) => ({
      daysAgo: portfolio.today.diff(date, 'day'),
      amount: kind === 'Redemption' ? Number(amount) : -Number(amount),
    })),
  );
  return {
    invested,
    value,
    gain,
    dayChange,
    dayChangePercent: dayChange.eq(0) ? zero : dayChange.div(value.minus(dayChange)).times(100),
    absoluteReturn: invested.eq(0) ? zero : gain.div(invested).times(100),
    xirr: flows.length ? xirr([...flows, { daysAgo: 0, amount: Number(value) }]) : 0,
  };
}

/** Invested amount and value of the folios at each of the last months, today last. */
export const monthlyFigures = (portfolio: Portfolio, folios: Folio[], months = 12) =>
  Array.from({ length: months }, (_, index) => {
    const monthsAgo = months - 1 - index;
    const holdings = folios.map((folio) => portfolio.holding(folio, monthsAgo));
    return {
      month: portfolio.today.subtract(monthsAgo, 'month'),
      invested: sum(holdings.map(({ cost }) => cost)),
      value: sum(holdings.map(({ value }) => value)),
    };
  });

/** What the folios' money lies in. The amounts add up to the folios' value. */
export function allocationOf(portfolio: Portfolio, folios: Folio[]) {
  const amounts = { equity: zero, debt: zero, cash: zero };
  for (const folio of folios) {
    const { value } = portfolio.holding(folio);
    const { equity, debt } = folio.scheme.split;
    const [inEquity, inDebt] = [equity, debt].map((share) => value.times(share).div(100).round(0));
    amounts.equity = amounts.equity.plus(inEquity);
    amounts.debt = amounts.debt.plus(inDebt);
    amounts.cash = amounts.cash.plus(value.minus(inEquity).minus(inDebt));
  }
  const total = sum(Object.values(amounts));
  return Object.entries(amounts)
    .filter(([, amount]) => amount.gt(0))
    .map(([type, amount]) => ({ type, amount, share: Number(amount.div(total).times(100).toFixed(2)) }));
}
