import { expect, test } from 'vitest';

import { hasWithdrawn, withdrawalFault, type WalletTransaction } from './wallet';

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

test('an earlier withdrawal of the same amount is not the one whose reply got lost', () => {
  const payOut = (orderId: string, amount: string): WalletTransaction => ({
    orderId,
    amount,
    paymentType: 'PayOut',
    status: 'PENDING',
    createdAt: '',
  });
  const log = [payOut('3', '700'), payOut('2', '500'), { ...payOut('1', '900'), paymentType: 'PayIn' }];
  expect(hasWithdrawn(log, '500', ['1', '2'])).toBe(false);
  expect(hasWithdrawn(log, '900', [])).toBe(false);
  expect(hasWithdrawn(log, '0700', ['1', '2'])).toBe(true);
});
