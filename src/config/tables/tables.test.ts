/*
 * Checks the tables that are written as text, where a slip in a row would pass the type check.
 */
import { expect, test } from 'vitest';

import { countryNumberCodes } from './callingCodes';
import { citizenshipCountries } from './countries';
import { countryBSEStates, countryStates } from './states';

test('the countries of the KYC have their codes, the first in the picker too', () => {
  expect(Object.entries(citizenshipCountries).slice(0, 5)).toEqual([
    ['India', '101'],
    ['Albania', '003'],
    ['Aland Islands', '002'],
    ['Afghanistan', '001'],
    ['Algeria', '004'],
  ]);
  expect(citizenshipCountries.Zimbabwe).toBe('243');
  // A misspelt name among the picker's first would add the code "000" and make this 244.
  expect(new Set(Object.values(citizenshipCountries)).size).toBe(243);
});

test.each([
  ['calling codes', countryNumberCodes, /^\+\d+( \d+)?$/],
  ['states', countryStates, /^[A-Z]{2}$/],
  ["BSE's states", countryBSEStates, /^[A-Z]{2}$/],
])('every row of the %s has its code', (_, table, code) => {
  // Comparing the failing rows with an empty list makes a failure show them.
  expect(Object.entries(table).filter(([name, value]) => !name || !code.test(value))).toEqual([]);
});
