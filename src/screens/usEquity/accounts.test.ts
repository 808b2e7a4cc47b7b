import { expect, test } from 'vitest';

import { figuresOf, investorAccounts, type Account } from './accounts';

const account = (tag: string, cashAvailable: string, unRealizedPL = ''): Account => ({
  tag,
  cashAvailable,
  unRealizedPL,
  invested: '',
  currentValue: '',
  realizedPL: '',
});

const accounts = [account('Long term', '100.1', '-12.5'), account('Play', '200.2'), account('Play', '7')];

test.each([
  ['All', '$307.3', '$-12.5'],
  ['Long term', '$100.1', '$-12.5'],
  ['Play', '$7', '$0'],
  ['play', '$0', '$0'],
])('%s: %s in cash', (tag, cashAvailable, unRealizedPL) =>
  expect(figuresOf(accounts, tag)).toMatchObject({ cashAvailable, unRealizedPL, invested: '$0' }),
);

test('an investor whose account is new has no figures yet, which is no failure', () =>
  expect([[], null].map((data) => investorAccounts().read({ status: 1, data: { data } }))).toEqual([[], undefined]));
