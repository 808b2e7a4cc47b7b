import { expect, test } from 'vitest';

import { lendingSchemes } from '../questions';

import { cartItemFault, lendingCart } from './cart';

const outside = 'Investment Amount should be in between 5000 - 1000000.';

const schemeIn = (record: object) => lendingSchemes().read({ status: 1, data: [record] })![0]!;

test.each([
  ['', /^Please enter correct whole number/],
  ['5000.5', /^Please enter correct whole number/],
  ['4999', outside],
  ['5000', undefined],
  ['10,00,000', undefined],
  ['1000001', outside],
])('"%s" for a scheme that takes 5000 to 1000000', (amount, fault) => {
  const scheme = schemeIn({ _id: 'a', min_investment: 5000.9, max_investment: '1000000' });
  if (fault) expect(cartItemFault({ scheme, amount })).toMatch(fault);
  else expect(cartItemFault({ scheme, amount })).toBeUndefined();
});

test('a limit that nobody knows stops nothing', () => {
  const scheme = schemeIn({ min_investment: null, max_investment: 'any' });
  expect(cartItemFault({ scheme, amount: '1' })).toBeUndefined();
});

test('a reply without a list does not say that the cart is empty', () =>
  expect([null, []].map((data) => lendingCart().read({ status: 1, data }))).toEqual([undefined, []]));
