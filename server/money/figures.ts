import { Big } from 'big.js';
import type { Dayjs } from 'dayjs';

import { sumOf } from './amounts';
import { isOutFlow, type Folio, type Portfolio, type Transaction } from './portfolio';
import { xirr } from './xirr';

const zero = new Big(0);

/** Payments as the yearly return weighs them on a day. */
export const flowsOf = (transactions: Transaction[], day: Dayjs) =>
  transactions.map((transaction) => ({
    daysAgo: day.diff(transaction.date, 'day'),
    amount: Number(transaction.amount) * (isOutFlow(transaction) ? 1 : -1),
  }));

/** The figures of any set of folios: one folio, a member's or the family's. */
export function figuresOf(portfolio: Portfolio, folios: Folio[]) {
  const holdings = folios.map((folio) => portfolio.holding(folio));
  const invested = sumOf(holdings.map(({ cost }) => cost));
  const value = sumOf(holdings.map((holding) => holding.value));
  const dayChange = sumOf(holdings.map((holding) => holding.dayChange));
  const gain = value.minus(invested);
  const flows = flowsOf(
    folios.flatMap(({ transactions }) => transactions),
    portfolio.today,
  );
  return {
    invested,
    value,
    gain,
    dayChange,
    dayChangePercent: dayChange.eq(0) ? zero : dayChange.div(value.minus(dayChange)).times(100),
    absoluteReturn: invested.eq(0) ? zero : gain.div(invested).times(100),
    xirr: xirr([...flows, { daysAgo: 0, amount: Number(value) }]),
  };
}

/** Invested amount and value of the folios at each of the last months, today last. */
export const monthlyFigures = (portfolio: Portfolio, folios: Folio[], months = 12) =>
  Array.from({ length: months }, (_, index) => {
    const monthsAgo = months - 1 - index;
    const holdings = folios.map((folio) => portfolio.holding(folio, monthsAgo));
    return {
      month: portfolio.today.subtract(monthsAgo, 'month'),
      invested: sumOf(holdings.map(({ cost }) => cost)),
      value: sumOf(holdings.map(({ value }) => value)),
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
  const total = sumOf(Object.values(amounts));
  return Object.entries(amounts)
    .filter(([, amount]) => amount.gt(0))
    .map(([type, amount]) => ({ type, amount, share: Number(amount.div(total).times(100).toFixed(2)) }));
}
