/*
 * Sorts the payments up to a day by kind, nets them and sets them against the value on that day;
 * the same payments, with that value as the last flow, give the yearly return.
 */
import type { Dayjs } from 'dayjs';

import { sumOf } from './amounts';
import { flowsOf } from './figures';
import type { Folio, Portfolio, Transaction } from './portfolio';
import { xirr } from './xirr';

/** All that went into the folios and out of them up to a day, against what they were worth on it. */
export function profitAndLoss(portfolio: Portfolio, folios: Folio[], day: Dayjs) {
  // Whole months, which choose the price; the day itself chooses the units. holding needs both.
  const monthsAgo = portfolio.today.diff(day, 'month');
  // Payments on the day itself count, as they do in the holding's units.
  const past = folios.flatMap(({ transactions }) => transactions.filter(({ date }) => !date.isAfter(day)));
  const amountOf = (...kinds: Transaction['kind'][]) =>
    sumOf(past.filter(({ kind }) => kinds.includes(kind)).map(({ amount }) => amount));
  const purchases = amountOf('Purchase', 'SIP Purchase');
  const switchedIn = amountOf('Switch In', 'STP In');
  const redemptions = amountOf('Redemption', 'SWP Out');
  const switchedOut = amountOf('Switch Out', 'STP Out');
  // The four sums cover each kind of transaction once. With 1,000 bought, 400 redeemed and 700
  // left, the net is 600 and the gain 100.
  const netInvestment = purchases.plus(switchedIn).minus(redemptions).minus(switchedOut);
  const value = sumOf(folios.map((folio) => portfolio.holding(folio, monthsAgo, day).value));
  return {
    purchases,
    switchedIn,
    redemptions,
    switchedOut,
    netInvestment,
    value,
    gain: value.minus(netInvestment),
    xirr: xirr([...flowsOf(past, day), { daysAgo: 0, amount: Number(value) }]),
  };
}
