import { Big } from 'big.js';
import type { Dayjs } from 'dayjs';

import type { Folio, Portfolio } from './portfolio';
import { xirr } from './xirr';

const sum = (amounts: Big[]) => amounts.reduce((total, amount) => total.plus(amount), new Big(0));

/** All that went into the folios and out of them up to a day, against what they were worth on it. */
export function profitAndLoss(portfolio: Portfolio, folios: Folio[], day: Dayjs) {
  const monthsAgo = portfolio.today.diff(day, 'month');
  const past = folios.flatMap(({ transactions }) => transactions.filter(({ date }) => !date.isAfter(day)));
  const amountOf = (isSale: boolean) =>
    sum(past.filter(({ kind }) => (kind === 'Redemption') === isSale).map(({ amount }) => amount));
  const [purchases, redemptions] = [amountOf(false), amountOf(true)];
  const value = sum(folios.map((folio) => portfolio.holding(folio, monthsAgo, day).value));
  const flows = past.map(({ kind, date, amount }) => ({
    daysAgo: day.diff(date, 'day'),
    amount: kind === 'Redemption' ? Number(amount) : -Number(amount),
  }));
  return {
    purchases,
    redemptions,
    netInvestment: purchases.minus(redemptions),
    value,
    gain: value.minus(purchases).plus(redemptions),
    xirr: flows.length ? xirr([...flows, { daysAgo: 0, amount: Number(value) }]) : 0,
  };
}
