import { expect, test } from 'vitest';

import { amountOf, cutRupees, grouped, plainDigits, roundedRupees, rupees, sumOf, unitsOf } from './money';

test.each([
  ['1,00,000', '100000'],
  [' 25000.75 ', '25000.75'],
  ['.5', '0.5'],
  [1500, '1500'],
  ['100,000', '100000'],
  ['1,00,000.50', '100000.5'],
  ['1500,50', '1500.5'],
  ['1500,', '1500'],
  ['0,500', undefined],
  ['1,50,00', undefined],
  ['1234,567', undefined],
  ['1.500,50', undefined],
  ['25x', undefined],
  ['1.2.3', undefined],
  ['1e5', undefined],
  ['', undefined],
  [undefined, undefined],
])('"%s" is read as %s', (text, amount) => expect(amountOf(text)?.toString()).toBe(amount));

test.each([
  ['6,000.', '6000'],
  ['6000,', '6000'],
  ['.5', '0.5'],
  ['6000.50', '6000.50'],
  ['.', '.'],
])('"%s" goes out as %s', (typed, sent) => expect(plainDigits(typed)).toBe(sent));

test.each([
  ['12514000', '1,25,14,000'],
  ['250000.50', '2,50,000.50'],
  ['1500,50', '1,500.50'],
  ['25,0000', '25,0000'],
  ['1500.', '1,500'],
  ['25x', '25x'],
  ['', ''],
])('"%s", typed, is shown as "%s"', (typed, shown) => expect(grouped(typed)).toBe(shown));

test.each([
  ['12,5', '12.5'],
  ['0,500', '0.5'],
  ['1234,567', '1234.567'],
  ['1,234.567', '1234.567'],
  ['12,345', undefined],
])('"%s" units are %s', (text, units) => expect(unitsOf(text)?.toString()).toBe(units));

test('paise add up exactly', () => {
  const amounts = ['0.1', '0.2', '1,00,000.07'].map((text) => amountOf(text)!);
  expect(sumOf(amounts).toString()).toBe('100000.37');
});

test('reports cut the paise, limits are rounded, and what is unknown is no zero', () =>
  expect([cutRupees('1,234.56'), roundedRupees('1,234.56'), cutRupees('')]).toEqual(['₹1,234', '₹1235', '']));

test.each([
  ['1234567.89', 'whole', '₹12,34,567'],
  ['1234567.5', 'paise', '₹12,34,567.50'],
  [-1500.999, 'whole', '-₹1,500'],
  [0, 'whole', '₹0'],
  [-0.5, 'whole', '₹0'],
  ['', 'whole', '-'],
  ['N/A', 'paise', '-'],
] as const)('%s in %s reads %s', (value, paise, text) => expect(rupees(value, paise)).toBe(text));
