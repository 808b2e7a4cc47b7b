import { describe, expect, test } from 'vitest';

import { loggedOrderOf } from '@/shared/invest/mfuLog';

import { loggedTotals } from './log';

const scheme = (txnVolumeType: string, txnVolume: string) => ({ txnVolumeType, txnVolume });

test.each([
  ['swp', [scheme('F', '1000'), scheme('F', '500')], { amount: '1,500', units: '' }],
  ['lumpsum', [scheme('A', '1')], { amount: '₹7,000', units: '' }],
  ['redemption', [scheme('A', '500'), scheme('A', 'N/A')], { amount: '', units: '' }],
  ['redemption', [scheme('U', '10.5'), scheme('E', '2')], { amount: '', units: '12.5' }],
  ['switch', [scheme('A', '0.1'), scheme('A', '0.2')], { amount: '₹0.3', units: '' }],
])('what a %s order comes to', (transactionType, scheme_detail, totals) =>
  expect(loggedTotals(loggedOrderOf({ transactionType, scheme_detail, total_amount: 7000 }))).toEqual(totals),
);

describe('an order can still be paid for', () => {
  test.each([
    ['Pending', '', true],
    ['Created', '-', true],
    ['', '7410', true],
    ['', '-', false],
    ['', undefined, false],
    ['Approved', '7410', false],
    ['Rejected', '7410', false],
  ])('with the status "%s" and the number %s: %s', (orderStatus, groupOrderNo, isOpen) => {
    const order = loggedOrderOf({ orderStatus, groupOrderNo, api_response: { appLinkPrim: 'https://pay' } });
    expect(order.payPage).toBe(isOpen ? 'https://pay' : '');
  });
});

test('each scheme has its own error, counted from one', () => {
  const schemeDetailMap = { 2: { schemeRespDetail: { errorMsg: 'The folio is locked.' } } };
  const order = loggedOrderOf({ scheme_detail: [{}, {}], api_response: { schemeDetailMap } });
  expect(order.schemes.map(({ error }) => error)).toEqual(['', 'The folio is locked.']);
});

test.each([
  [
    { groupOrderNo: '-', extGroupRefNo: 'K7', createdAt: '2026-12-23T09:05:00' },
    'Ref No. (K7)',
    '23 Dec 2026 09:05 AM',
  ],
  [{ groupOrderNo: '7410', createdAt: 'soon' }, '7410', '-'],
  [{ groupOrderNo: '7410', createdAt: null }, '7410', '-'],
])('%j has the number %s and the time %s', (entry, number, placedAt) =>
  expect(loggedOrderOf(entry)).toMatchObject({ number, placedAt }),
);
