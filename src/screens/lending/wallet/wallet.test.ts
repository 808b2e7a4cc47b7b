import { expect, test } from 'vitest';

import { lendingDashboard, walletLog, withdrawalFault, withdrawalsIn, type WalletTransaction } from './wallet';

const noNumber = 'Please enter correct whole number\nex. 10000';

test.each([
  ['', 1500.75, noNumber],
  ['1000.5', 1500.75, noNumber],
  ['1500', 1500.75, undefined],
  ['01,500', 1500.75, undefined],
  ['1501', 1500.75, 'Amount should be less or equal to 1,500'],
  ['1', 0, "You can't withdraw.\nAccount balance is 0"],
  ['0', 0, undefined],
  ['5000', undefined, undefined],
])('"%s" of a balance of %s', (typed, balance, fault) => expect(withdrawalFault(typed, balance)).toBe(fault));

test('a payment into the wallet and a withdrawal that failed are no evidence of a withdrawal', () => {
  const entry = { amount: '700', paymentType: 'PayOut', status: 'PENDING', createdAt: '' };
  const log: WalletTransaction[] = [
    { ...entry, orderId: '3' },
    { ...entry, orderId: '2', status: 'FAILED' },
    { ...entry, orderId: '1', paymentType: 'PayIn' },
  ];
  expect(withdrawalsIn(log).map(({ id }) => id)).toEqual(['3']);
});

test('a reply without its data does not say that the wallet has seen nothing', () =>
  expect([walletLog, lendingDashboard].map((question) => question().read({ status: 1, data: null }))).toEqual([
    undefined,
    undefined,
  ]));
