import { expect, test } from 'vitest';

import { entryOf, passbookRow } from './passbook';

test.each([
  ['Redemption', 1, 'Withdrawal', 'Success'],
  ['Purchase', 1, 'Purchase', 'Success'],
  ['Switch In', 0, 'Purchase', 'Pending'],
  ['redemption', 2, 'Purchase', 'Pending'],
  [undefined, undefined, 'Purchase', 'Pending'],
])('a %s of payment status %s is a %s: %s', (trans_type, payment_status, label, status) =>
  expect(passbookRow(entryOf({ trans_type, payment_status, amount: '12,500.00' }))).toMatchObject({
    label,
    status,
    amount: '₹12,500.00',
  }),
);
