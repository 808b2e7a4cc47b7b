import { expect, test } from 'vitest';

import type { Holding } from './holdings';
import { saleOf, type SaleDraft } from './sale';

test.each([
  ['Limit', '1,900.50', '1900.50'],
  ['Market', '1,900.50', '0'],
] as const)('a %s sale goes out at %s as %s, whatever was typed before', (type, typed, price) => {
  const draft: SaleDraft = { type, quantity: '5', price: typed, afterMarket: false };
  expect(saleOf(draft, { symbol: 'ABC' } as Holding).json).toMatchObject({ price, quantity: '5' });
});
