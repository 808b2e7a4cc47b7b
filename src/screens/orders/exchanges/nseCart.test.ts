import { expect, test } from 'vitest';

import type { Cart } from './cart';
import { nseCart, type NseClient } from './nseCart';

const header = { name: 'Asha', clientId: 7, appId: 702, iin: 5012, totalCard: 4 };

const reply = {
  status: 1,
  totalCartCount: 4,
  data: [
    {
      headerData: header,
      purchase: [{ cardId: 1, schemeName: 'Alpha', amount: '1,500' }],
      sip: [{ cardId: 2, schemeName: 'Alpha', amount: '500', umrn: '' }],
      redemption: null,
      switch: [
        { cardId: 3, fromSchemeName: 'Alpha', toSchemeName: 'Beta', amountUnit: '12.5', amountUnitType: 'unit' },
      ],
      stp: [{ cardId: 4, fromSchemeName: 'Alpha', toSchemeName: 'Beta', amountUnit: '900', amountUnitType: 'amount' }],
    },
  ],
};

test('a cart has the sections that hold orders, each with what its lines are about', () => {
  const { clients } = nseCart.list('7').read(reply) as Cart<NseClient>;
  expect(clients[0]).toMatchObject({ key: '7,702,5012', clientCode: '5012', appId: '702' });
  expect(clients[0]?.sections.map(({ title }) => title)).toEqual(['Lumpsum', 'SIP', 'Switch', 'STP']);
  expect(clients[0]?.sections.flatMap(({ lines }) => lines)).toMatchObject([
    { quantity: '1,500', quantityLabel: 'Amount', isMoney: true, umrn: undefined },
    { quantity: '500', umrn: '-' },
    { quantity: '12.5', quantityLabel: 'Unit', isMoney: false, fromSchemeName: 'Alpha', schemeName: 'Beta' },
    { quantity: '900', quantityLabel: 'Amount', isMoney: true },
  ]);
});

test('several words of the exchange are told as one', () => {
  const { place } = nseCart;
  const client = { clientId: '7', appId: '702', clientCode: '5012' } as NseClient;
  const order = place(client, 'sip', {} as never);
  expect(order.form).not.toHaveProperty('paymentModepurchase');
  expect(order.read({ status: true, msg: ['Alpha taken', 'Beta taken'] })).toMatchObject({
    message: 'Alpha taken,\nBeta taken',
    pages: [],
  });
});
