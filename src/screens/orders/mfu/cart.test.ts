import { expect, test } from 'vitest';

import { cartOf, placing, quantityOf, totalsOf, type WaitingOrder } from './cart';

const order = (volumeType: string, volume: string, purchaseAmount = '') =>
  ({ id: 1, volumeType, volume, purchaseAmount }) as WaitingOrder;

test.each([
  [order('', '', '1000.50'), '₹1,000.50'],
  [order('F', '', '750'), '₹750'],
  [order('A', '5000'), '₹5,000'],
  [order('U', '12.5'), '12.5'],
  [order('F', '900'), '900'],
])('%j is about %s', (item, text) => expect(quantityOf(item)).toBe(text));

test.each([
  ['redemption', [order('A', '5000'), order('U', '12.5'), order('E', '1,000.1')], { amount: '5000', units: '1012.6' }],
  ['stp', [order('F', '0.1'), order('F', '0.2'), order('F', '')], { amount: '0.3' }],
  ['swp', [order('F', '77', '900')], { amount: '900' }],
  ['lumpsum', [], { amount: '0' }],
  ['sip', [order('', '', '500'), order('', '', 'N/A')], { amount: '' }],
])('the total of %s orders is exact', (type, orders, totals) => expect(totalsOf(type, orders)).toEqual(totals));

const groups = cartOf('switch').read({
  status: 1,
  data: [
    {
      can: 'C1',
      cartItems: [
        { id: 7, scheme_name: 'Liquid', target_scheme_name: 'Large Cap', folio_number: '10', txnVolume: 500 },
        null,
      ],
    },
  ],
})!;
test('new fund offers are placed as purchases, with their ids as they came', () => {
  const { url, json } = placing('NFO', groups[0]!, [7, '8'], '203.0.113.24');
  expect(url).toContain('purchase-sip');
  expect(json).toMatchObject({ investment_type: 'B', cartIds: '[7,"8"]' });
});
