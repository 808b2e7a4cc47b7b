import { describe, expect, it } from 'vitest';

import { colors } from '@/theme/colors';

import type { HomeMFReport } from '../layoutProps';

import { familyReport, liveSIPStrip, liveSIPTab } from './family/familyReport';
import { looks } from './looks';
import { leadingNumber, returnChart, typedYears } from './calculator/returnCalculator';
import { balanceText, isAtEdge } from './vendrel/vendrel';

describe('the family report', () => {
  const reportOf = (summary: HomeMFReport) => familyReport(summary, looks.dashboard.familyReport);

  it.each([
    ['12,34,567.89', '13,00,000.00', '₹12,34,567', colors.appRed],
    ['13,00,000.00', '13,00,000.00', '₹13,00,000', colors.laPalma],
    ['1,23,45,67,890.10', '1.00', '₹1,23,45,67,890', colors.laPalma],
  ])('colours a value of %s for %s invested', (CurrentValue, InvestedAmt, currentValue, currentColor) => {
    expect(reportOf({ CurrentValue, InvestedAmt })).toMatchObject({ currentValue, currentColor });
  });

  it.each([
    [{ dayChangeAmountNew: 1234.5, dayChangeAmt: '0.45', dayChangeSign: '+' }, '₹1,234 (▲0.45)', colors.laPalma],
    [{ dayChangeAmountNew: '1,234.50', dayChangeAmt: '0.45', dayChangeSign: '-' }, '₹1,234.50 (▼0.45)', colors.appRed],
    [{ dayChangeAmountNew: '1,234.50', dayChangeAmt: '0.45' }, '₹1,234.50 (0.45)', colors.appRed],
    [{ dayChangeAmountNew: 0 }, '₹0', colors.black],
    [{}, '-', colors.black],
  ])('words the day’s change of %j', (summary, text, color) => {
    expect(reportOf(summary)).toMatchObject({ dayChange: { text, color }, showsDayChange: true });
  });

  it('has a strip of live SIPs from a count of 0 in builds that want it, and always in a layout that does', () => {
    const summary = { familyTotalSipAmount: 12500, familyTotalSipCount: 0 };
    expect(liveSIPStrip(summary)).toBeUndefined();
    expect(liveSIPStrip(summary, false, true)).toMatchObject({ amount: '₹12,500', count: 0 });
    expect(liveSIPStrip({ familyTotalSipAmount: 12500 }, false, true)).toBeUndefined();
    expect(liveSIPStrip({}, true)).toMatchObject({ amount: '-', count: '-' });
    expect(liveSIPTab).toBe(2);
  });
});

describe('the return calculator', () => {
  it.each([
    ['', 0, 0],
    ['05', 5, 5],
    ['5,00,000', 500_000, 30],
    ['45', 45, 30],
    ['-3x', -3, -3],
  ])('reads "%s" as an amount of %i and as %i years', (text, amount, years) => {
    expect(leadingNumber(text)).toBe(amount);
    expect(typedYears(text)).toBe(years);
  });

  it('sets what the amount grows to beside the amount', () => {
    const { series } = returnChart(100_000, 1, looks.dashboard.calculator, 250);
    expect(series.map(({ data }) => data)).toEqual([
      [100_000, 100_000, 100_000, 100_000],
      [103_289, 106_031, 107_291, 112_000],
    ]);
  });
});

it.each([
  ['48250.75', '₹48250.75'],
  ['0', '₹0'],
  ['', '-'],
  [undefined, '-'],
])('a balance of %s reads %s', (totalAmt, text) => {
  expect(balanceText({ totalAmt })).toBe(text);
});

it('opens the withdrawal page near either side of the window', () => {
  expect([-96, -94, 94, 96].map((distance) => isAtEdge(distance, 390))).toEqual([true, false, false, true]);
});
