import { expect, it } from 'vitest';

import { heldAwayReport, heldAwayTotals } from './heldAway';

const totalsOf = (totalValue: object) => {
  const report = heldAwayReport('310401').read({ status: 1, totalValuesofFolio: { folio: [], totalValue } })!;
  const { headline, change, totals } = heldAwayTotals(report.totalValue);
  return [headline, change, ...totals].map(({ value }) => value);
};

it.each([
  [
    { TotalInvestment: '1500000.75', TotalValuation: 1234567.89, TotalGainLoss: -265432.86, TotalDividend: 1200.5 },
    ['₹12,34,567', '₹-2,65,432', '₹15,00,000', '₹1,200', '', ''],
  ],
  [
    { TotalInvestment: 0, TotalValuation: null, TotalDividend: 0, TotalAbsRtn: '12.4', TotalCagr: 9 },
    ['', '', '₹0', '₹0', '12.4%', '9%'],
  ],
])('writes the totals %j', (totalValue, words) => {
  expect(totalsOf(totalValue)).toEqual(words);
});

it('has nothing of who has sent no statement, and knows nothing from half a reply', () => {
  const { read } = heldAwayReport('310401');
  expect(read({ status: 0 })).toMatchObject({ folio: [] });
  expect(read({ status: 1, totalValuesofFolio: { totalValue: {} } })).toBeUndefined();
});
