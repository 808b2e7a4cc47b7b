import { expect, test } from 'vitest';

import { mistakeIn, readBrand } from '../../scripts/brands.cjs';

import { SOLVANE_CLIENTS, appCustomizationClient, appCustomizationsData, kestraConstants } from './build';

test('the build has the chosen brand and no client branch', () => {
  expect(kestraConstants).toMatchObject({ arnID: '1042', appType: 'common', loginScreen: 'login' });
  expect(appCustomizationClient).toBeNull();
  expect(appCustomizationsData).toEqual({});
  expect(SOLVANE_CLIENTS[357]).toBe('357');
});

test.each([
  ['a missing field', { arnID: undefined }, /lacks "arnID"/],
  ['a number for digits in quotes', { arnID: 1042 }, /wrong "arnID"/],
  [
    'a colour of three digits',
    { colors: { statusBarColor: '#0455a1', primaryColor: '#abc' } },
    /"colors.primaryColor"/,
  ],
  ['a store page without an id', { playStoreURL: 'https://play.google.com/store' }, /"playStoreURL"/],
  ['an unknown client', { client: 'ombra' }, /wrong "client".*OMBRA/],
  ['a misspelled server', { servers: { release: 'https://a.example' } }, /"servers.release"/],
  ['a misspelled field', { arnNumbr: '1' }, /"arnNumbr"/],
])('a brand with %s is refused by name', (_, change, message) => {
  expect(mistakeIn({ ...readBrand('zentaro'), ...change }, 'x')).toMatch(message);
});
