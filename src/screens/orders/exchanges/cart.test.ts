import { expect, test } from 'vitest';

import { isOf } from '@/shared/sendOnce';
import type { Fields } from '@/utils/fields';

import { entriesIn, linesOf, totalOf, type Cart, type TwinClient } from './cart';
import { twinCart } from './twinCart';

const { list, place } = twinCart({
  name: 'BSE',
  openLog: () => {},
  list: '/list',
  remove: '/remove',
  place: '/place',
  moves: 'MOVES',
});

const line = (cardId: number, more: Fields = {}) => ({
  cardId,
  section: 'purchase',
  schemeName: 'Alpha',
  bseClientCode: 'C1',
  amount: '1,500.00',
  amountUnitType: 'amount',
  ...more,
});

const client = (more: Fields) => ({
  headerData: { name: 'Asha', clientId: 7, memberId: 3, bseClientCode: 'C1', totalCard: 1 },
  purchasSip: [],
  redemptionSwp: [],
  switchOrOtherArn: [],
  ...more,
});

const cartOf = (...clients: Fields[]) => list('7').read({ status: 1, totalCard: 2, data: clients }) as Cart<TwinClient>;

test('a cart is read by client and section; a client without one of the lists is no answer', () => {
  const cart = cartOf(
    client({
      purchasSip: [line(1)],
      redemptionSwp: [line(2, { section: 'swp', amountUnit: '12.5', amountUnitType: 'All Unit' })],
      switchOrOtherArn: [line(3, { section: 'stp-amc', fromSchemeName: 'Beta', amountUnit: '900' })],
    }),
  );
  expect(cart.clients[0]).toMatchObject({ key: '7,3,C1', clientId: '7', orders: '1' });
  expect(cart.clients[0]?.sections.map(({ title }) => title)).toEqual(['PURCHASE & SIP', 'REDEMPTION & SWP', 'MOVES']);
  expect(linesOf(cart)).toMatchObject([
    { cardId: '1', quantity: '1,500.00', isMoney: true, fromSchemeName: '' },
    { cardId: '2', quantity: '12.5', quantityLabel: 'All Unit', isMoney: false },
    { cardId: '3', quantity: '900', fromSchemeName: 'Beta' },
  ]);
  expect(cartOf(client({ redemptionSwp: null }))).toBeUndefined();
});

test('what waits for another member is no evidence of an order, and a move tells both its funds', () => {
  const other = { headerData: { name: 'Ravi', clientId: 8 }, purchasSip: [line(2)] };
  const move = {
    section: 'switch',
    investmentType: 'Switch',
    fromSchemeName: 'Beta',
    amountUnit: '900',
    folioNo: '12',
  };
  const cart = cartOf(client({ switchOrOtherArn: [line(1, move)] }), client(other));
  expect(entriesIn(cart).filter(isOf('7'))).toMatchObject([
    { id: '1', text: 'Switch ₹900, Beta to Alpha, folio 12', owner: '7' },
  ]);
});

test.each([
  [['1,500', '2,000.50'], '₹3,500.5'],
  [['0.10', '0.20'], '₹0.3'],
  [['1,500', ''], '-'],
  [[], '₹0'],
])('purchases of %j cost %s', (amounts, total) => {
  const cart = cartOf(client({ purchasSip: amounts.map((amount, place) => line(place, { amount })) }));
  expect(totalOf(linesOf(cart))).toBe(total);
});

test('the payment page comes first; without one each line has its word', () => {
  const answer = (data: unknown) =>
    place(cartOf(client({})).clients[0]!, ['1', '2']).read({ status: true, msg: 'Ok', data });
  const entry = {
    BsePaymentLink: 'https://pay.example',
    redemption2FAlink: 'https://2fa.example',
    orderResponceArray: [{ cardId: 1, msg: 'Too late' }],
  };
  expect(answer([{ ...entry, paymentLinkFlag: 1 }])).toMatchObject({
    pages: ['https://pay.example', 'https://2fa.example'],
    messages: {},
  });
  expect(answer([{ ...entry, paymentLinkFlag: 0 }])).toMatchObject({
    pages: ['https://2fa.example'],
    messages: { 1: 'Too late' },
  });
  expect(answer([])).toBeUndefined();
});
