import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import type { Member } from '@/shared/invest/members';
import { colors } from '@/theme/colors';

import { firstDraft, mandateChecks, mandatesOf, statusColor, type MandateDraft } from './mandates';

const account = { number: '4471', ifsc: 'MLBR0000412', kind: 'SB', kindName: 'Savings' };
const today = '2026-06-15';

test.each<[string, Partial<MandateDraft>, string | undefined]>([
  [
    'the dates before everything else',
    { end: '2026-01-01', account: undefined, amount: '' },
    'End Date should be greater',
  ],
  ['an account without a number', { account: { ...account, number: '' } }, 'Please select a Bank Account.'],
  ['no amount', { amount: '' }, 'Please enter amount.'],
  ['zero', { amount: '0' }, 'Amount should be greater than ₹500.'],
  ['a paisa too little', { amount: '499.99' }, 'Amount should be greater than ₹500.'],
  ['a rupee too much', { amount: '50,00,001' }, 'Amount should be less than ₹5000000.'],
  ['the least', { amount: '500' }, undefined],
  ['the most, until tomorrow', { amount: '50,00,000' }, undefined],
])('a mandate with %s', (_, part, words) => {
  const fault = faultIn(mandateChecks({ ...firstDraft(today), account, amount: '2000', ...part }))?.words;
  if (words) expect(fault).toContain(words);
  else expect(fault).toBeUndefined();
});

test.each([
  ['E-Mandate', 'WAITING FOR CLIENT AUTHENTICATION', colors.goldenOak],
  ['E-Mandate', 'Bank Rejected it', colors.appRed],
  ['E-Mandate', 'Approved', colors.black],
  ['Physical', 'REJECTED', colors.black],
])('the colour of an %s that is "%s"', (mandate_type, status, color) =>
  expect(statusColor({ mandate_type, status })).toBe(color),
);

test.each([
  [{ status: 0, data: [{ mandate_id: '7' }] }, ['7']],
  [{ status: 0, msg: 'No mandates' }, []],
  [{ status: 1, data: null }, undefined],
  [{}, undefined],
])('%j: only a no without a list says that there are no mandates', (reply, ids) =>
  expect(
    mandatesOf({} as Member)
      .read(reply)
      ?.map(({ mandate_id }) => mandate_id),
  ).toEqual(ids),
);
