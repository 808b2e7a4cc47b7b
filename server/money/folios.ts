import { amountText } from './amounts';
import { figuresOf } from './figures';
import { priceOf, type Folio, type Portfolio } from './portfolio';

const dayText = 'DD-MM-YYYY';

/** A folio as the reports of a member's folios list it. */
export function folioRecord(portfolio: Portfolio, folio: Folio) {
  const figures = figuresOf(portfolio, [folio]);
  return {
    fundDesc: folio.scheme.name,
    folio: folio.number,
    pcode: folio.scheme.code,
    invSince: folio.transactions[0].date.format(dayText),
    invCost: amountText(figures.invested),
    curVal: amountText(figures.value),
    gainLoss: amountText(figures.gain),
    cagr: figures.xirr.toFixed(2),
    absRtn: figures.absoluteReturn.toFixed(2),
    unit: portfolio.holding(folio).units.toFixed(3),
  };
}

/** What is left of each purchase at today's price, the latest first. The rows add up to the folio. */
export function folioTransactions(portfolio: Portfolio, folio: Folio) {
  const price = priceOf(folio.scheme);
  let rest = portfolio.holding(folio).value;
  const lots = portfolio.lots(folio).reverse();
  return lots.map(({ purchase, units, cost }, place) => {
    // The oldest takes what rounding leaves.
    const value = place === lots.length - 1 ? rest : units.times(price).round(0);
    rest = rest.minus(value);
    const gain = value.minus(cost);
    const years = portfolio.today.diff(purchase.date, 'day') / 365;
    const yearly = years > 0 ? (Number(value.div(cost)) ** (1 / years) - 1) * 100 : 0;
    return {
      transactionDate: purchase.date.format(dayText),
      transactionType: purchase.kind === 'Sip' ? 'SIP Purchase' : 'Purchase',
      amount: amountText(cost),
      nav: cost.div(units).toFixed(4),
      units: units.toFixed(3),
      currentValue: amountText(value),
      gainLoss: amountText(gain),
      abs: gain.div(cost).times(100).toFixed(2),
      xirr: `${yearly.toFixed(2)}%`,
    };
  });
}
