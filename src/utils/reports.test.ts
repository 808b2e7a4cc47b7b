import { expect, test } from 'vitest';

import {
  calculateReturnValues,
  getBarFlexValues,
  getFamilyMFReportData,
  getShortCode,
  setLiveSIPDataFormat,
} from './reports';

test('the family summary as the card shows it', () => {
  const shown = getFamilyMFReportData({
    CurrentValue: '12,34,567.89',
    InvestedAmt: '-',
    ProfitLossAmt: '-1,234.50',
    dayChangeAmountNew: '1,250.50',
    familyReportData: [{ month: 'Apr', InvestmentAmt: 100.456, CurrentValueAmt: 110 }, { month: 'May' }],
  });
  expect(shown).toMatchObject({
    currentValue: '₹12,34,567',
    currentFloatValue: 1234567.89,
    investedFloatAmt: 0,
    profitLossAmt: '₹-1,234',
    dayChangeAmountNew: '₹1,250.50',
    dayChangeFloatValue: 1250.5,
    monthsLabels: ['Apr', 'May'],
    investedData: [100.46, null],
    currentData: [110, null],
  });
});

test('before the first load the card shows zeros', () => {
  expect(getFamilyMFReportData({})).toMatchObject({
    currentValue: '₹0.0',
    investedAmt: '₹0.0',
    profitLossAmt: '₹0.0',
    currentFloatValue: 0,
    dayChangeAmountNew: '₹0',
    dayChangeFloatValue: 0,
    monthsLabels: [],
  });
});

test('a day change that comes as a number is grouped', () => {
  expect(getFamilyMFReportData({ dayChangeAmountNew: -52345.4 })).toMatchObject({
    dayChangeAmountNew: '₹-52,345',
    dayChangeFloatValue: -52345.4,
  });
});

test.each([
  [{ familyTotalSipAmount: 0, familyTotalSipCount: 0 }, '₹0', 0],
  [{ familyTotalSipAmount: 125000, familyTotalSipCount: 7 }, '₹1,25,000', 7],
  [undefined, '-', '-'],
])('the live SIPs %o', (summary, amount, count) => {
  expect(setLiveSIPDataFormat(summary)).toMatchObject({ amount, count });
});

test.each([
  [10000, 1, [10328, 10603, 10729, 11200]],
  [10000, 0, [10000, 10000, 10000, 10000]],
  [0, 10, [0, 0, 0, 0]],
])('%i over %i years', (amount, years, values) => {
  expect(Object.values(calculateReturnValues(amount, years))).toEqual(values);
});

test.each([
  [0, 0],
  [0.5, 2.5],
  [1, 6],
  [2, 10],
  [3, 13],
  [6, 21],
  [10, 28],
  [15, 35],
  [20, 40],
  [20.5, 45.5],
  [75, 100],
  [90, 100],
  [100, 100],
])('a share of %d fills %d of its bar', (share, width) => {
  expect(getBarFlexValues(share)).toEqual({ showPercentage: width, remainingPercentage: 100 - width });
});

test.each([
  ['FD (Fixerra)', 'FD'],
  ['PMS and Alt Investment', 'PMS'],
  ['gold Bonds', 'GB'],
  ['Art / Antiques', 'AA'],
  ['Gold  Bonds', 'GB'],
  ['Gold ', 'Gold '],
  ['Crypto', 'Crypto'],
  ['', ''],
])('the badge of "%s" is "%s"', (label, badge) => {
  expect(getShortCode(label)).toBe(badge);
});
