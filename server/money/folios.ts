import { amountText, sumOf } from './amounts';
import { figuresOf } from './figures';
import { isOutFlow, priceOf, type Entry, type Folio, type Portfolio } from './portfolio';
import { xirr } from './xirr';

const dayText = 'DD-MM-YYYY';

/** A folio as the reports of a member's folios list it. */
export function folioRecord(portfolio: Portfolio, folio: Folio) {
  const figures = figuresOf(portfolio, [folio]);
  return {
    fundDesc: folio.scheme.name,
    folio: folio.number,
    pcode: folio.scheme.code,
    // A plan's folio is open before its first instalment.
    invSince: folio.transactions[0]?.date.format(dayText) ?? '',
    invCost: amountText(figures.invested),
    curVal: amountText(figures.value),
    gainLoss: amountText(figures.gain),
    cagr: figures.xirr.toFixed(2),
    absRtn: figures.absoluteReturn.toFixed(2),
    unit: portfolio.holding(folio).units.toFixed(3),
  };
}

/** A folio's transactions, each with what is left of it at today's price. These values add up to the folio's. */
export function valuedEntries(portfolio: Portfolio, folio: Folio) {
  const price = priceOf(folio.scheme);
  const entries = portfolio.entries(folio);
  const isHeld = ({ transaction, units }: Entry) => !isOutFlow(transaction) && units.gt(0);
  const values = entries.map((entry) => (isHeld(entry) ? entry.units.times(price).round(0) : sumOf([])));
  // The oldest takes what rounding leaves.
  const first = entries.findIndex(isHeld);
  if (first >= 0) values[first] = portfolio.holding(folio).value.minus(sumOf(values)).plus(values[first]);
  return entries.map((entry, place) => ({ ...entry, value: values[place] }));
}

/**
 * What happened in a folio, the latest first. A purchase shows what its units earn that are still there, a sale what
 * was earned by it: together that is the member's profit.
 */
export const folioTransactions = (portfolio: Portfolio, folio: Folio) =>
  valuedEntries(portfolio, folio)
    .reverse()
    .map(({ transaction, cost, value, taken }) => {
      const { kind, date, amount, units, price } = transaction;
      const isSale = isOutFlow(transaction);
      const [sign, worth, day] = isSale ? [-1, amount, date] : [1, value, portfolio.today];
      const gain = worth.minus(cost);
      const paid = isSale ? taken : [{ since: date, cost }];
      const flows = paid.map((part) => ({ daysAgo: day.diff(part.since, 'day'), amount: -Number(part.cost) }));
      return {
        transactionDate: date.format(dayText),
        transactionType: kind,
        amount: amountText(amount.times(sign)),
        nav: price.toFixed(4),
        units: units.times(sign).toFixed(3),
        currentValue: amountText(value),
        gainLoss: amountText(gain),
        abs: (cost.eq(0) ? cost : gain.div(cost).times(100)).toFixed(2),
        xirr: `${xirr([...flows, { daysAgo: 0, amount: Number(worth) }]).toFixed(2)}%`,
      };
    });
