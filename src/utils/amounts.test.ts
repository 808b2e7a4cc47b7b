import { expect, test } from 'vitest';

import {
  convertAmountToComma,
  convertNumberToIndianComma,
  removeCommaAndConvertToFloat,
  removeCommaAndConvertToNumber,
  removeDecimalValuesFromAmount,
} from './amounts';

test.each([
  [undefined, '0'],
  [null, '-'],
  [999, '999'],
  [1000, '1,000'],
  [100000, '1,00,000'],
  [1234567, '12,34,567'],
  [123456789, '12,34,56,789'],
  [-523.4, '-523'],
  [-1234567, '-12,34,567'],
  [-0.4, '0'],
  [1e-7, '0'],
  ['12345.99', '12,345'],
  ['-', '-'],
])('the whole part of %s is written %s', (value, text) => {
  expect(convertNumberToIndianComma(value)).toBe(text);
});

test.each([
  [1234567.891, '12,34,567.891'],
  ['500.50', '500.50'],
  [100000, '1,00,000'],
  ['₹123456.00', '₹1,23,456.00'],
  ['-523.25', '-523.25'],
  ['0', '0.00'],
  [0, undefined],
  ['', undefined],
  [undefined, undefined],
])('the amount %s is written %s', (value, text) => {
  expect(convertAmountToComma(value)).toBe(text);
});

test.each([
  ['1,23,456.78', 123456, 123456.78],
  ['-', 0, 0],
  [123456, 0, 0],
  [null, 0, 0],
])('the amount text %s reads as %d and %d', (text, whole, decimal) => {
  expect(removeCommaAndConvertToNumber(text)).toBe(whole);
  expect(removeCommaAndConvertToFloat(text)).toBe(decimal);
});

test('the decimals are cut, the commas stay', () => {
  expect(removeDecimalValuesFromAmount('12,345.67')).toBe('12,345');
});
