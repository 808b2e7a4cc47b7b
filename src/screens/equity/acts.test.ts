import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import type { Sent } from '@/shared/sendOnce';

import { amountOf } from '@/utils/money';

import { clientFunds, withdrawalChecks } from './funds/funds';
import { entriesOf, holdingNamed, myHoldings, orderBook } from './holdings/holdings';
import { saleChecks, type SaleDraft } from './holdings/sale';
import { outcomeOf } from './outcome';
import { own } from './questions';

const lost = (status: number | undefined, message: string): Sent<unknown> => ({
  end: 'lost',
  kind: status ? 'status' : 'timeout',
  status,
  message,
  reply: {},
});

test.each<[string, Sent<unknown>, string | undefined]>([
  ['a no of the partner', { end: 'refused', message: 'Closed', reply: {} }, 'refused'],
  ['an error without a word', lost(400, ''), 'unknown'],
  ['a server that failed half-way', lost(502, 'Bad gateway'), 'unknown'],
  ['no reply', lost(undefined, ''), 'unknown'],
  ['an earlier try that had arrived', { end: 'arrived' }, 'done'],
  ['an act called off', { end: 'called off' }, undefined],
])('%s is told as what it is', (_, sent, end) => expect(outcomeOf(sent, 'KONARKBANK', '')?.end).toBe(end));

const sale: SaleDraft = { type: 'Limit', quantity: '10', price: '1,900.50', afterMarket: false };

test.each<[Partial<SaleDraft>, string | undefined]>([
  [{}, undefined],
  [{ quantity: '', type: undefined }, 'Please enter Quantity'],
  [{ type: undefined, quantity: '11' }, 'Please select Order Type'],
  [{ quantity: '11', price: '' }, 'Insufficient Quantity'],
  [{ quantity: '0' }, 'Please enter Quantity'],
  [{ quantity: '1.5' }, 'Please enter Quantity'],
  [{ price: '' }, 'Please enter Price'],
  [{ price: '1.2.3' }, 'Please enter Price'],
  [{ type: 'Market', price: '' }, undefined],
])('a sale of ten shares with %j', (change, fault) =>
  expect(faultIn(saleChecks({ ...sale, ...change }, { quantity: amountOf(10) }))?.words).toBe(fault),
);

test.each([
  ['', true, 5000.5, 'Please enter amount'],
  ['0.00', true, 5000.5, 'Please enter amount'],
  ['1.2.3', true, 5000.5, 'Please enter Amount'],
  ['10.005', true, 5000.5, 'Please enter Amount'],
  ['', false, 5000.5, 'Kindly accept the terms and conditions.'],
  ['5,000.50', true, 5000.5, undefined],
  ['5000.51', true, 5000.5, 'Insufficient Funds'],
  ['9000', true, undefined, undefined],
])('a withdrawal of "%s", terms accepted: %s, of %s rupees', (amount, isTicked, cash, fault) =>
  expect(faultIn(withdrawalChecks({ amount, isTicked }, amountOf(cash)))?.words).toBe(fault),
);

test('orders for other shares, and rejected ones, are no evidence of a sale', () => {
  const order = (trdSym: string, nOrdNo: string, ordSt = 'open') => ({ trdSym, nOrdNo, ordSt });
  const data = { data: [order('GARUDA', '3'), order('KONARKBANK', '2'), order('KONARKBANK', '4', 'rejected')] };
  expect(entriesOf(orderBook().read({ data })!, 'KONARKBANK').map(({ id }) => id)).toEqual(['2']);
});

test.each([
  [{}, undefined],
  [{ msg: 'The bank is closed.' }, undefined],
  [{ status: false, data: { nOrdNo: '7' } }, undefined],
  [{ status: true, data: null }, 'read'],
  [{ data: { nOrdNo: '7' } }, 'read'],
])('an act answered by %j', (reply, answer) => expect(own('', () => 'read').read(reply)).toBe(answer));

test.each([undefined, null, {}])('%j in place of the orders does not say that there is none', (data) =>
  expect([orderBook().read({ status: true, data: { data } }), myHoldings().read({ status: true, data })]).toEqual([
    undefined,
    undefined,
  ]),
);

test('a reply without the money does not say that nothing has been paid out', () =>
  expect(clientFunds().read({ status: true, data: null })).toBeUndefined());

test('holdings without an id open their own pages', () => {
  const holdings = myHoldings().read({ data: [{ nsetradingsymbol: 'GARUDA' }, { nsetradingsymbol: 'KONARKBANK' }] })!;
  expect(holdings.map(({ id }) => holdingNamed(id, holdings)?.symbol)).toEqual(['GARUDA', 'KONARKBANK']);
});
