import { expect, it } from 'vitest';

import { liveSIPsOf } from './liveSIP';
import { figuresOf, pAndLSummaryOf } from './pAndL';
import { getTransactionTypes, ofType, transactionsOf } from './transactions';
import { upcomingEventsOf } from './upcomingEvents';

it('a refusal means that a member has none, and so does null in the place of a list', () => {
  for (const question of [liveSIPsOf('1'), transactionsOf('1', '0'), upcomingEventsOf('1')]) {
    expect(question.read({ status: 0 })).toEqual([]);
    expect(question.read({ status: 1, data: null })).toEqual([]);
  }
  expect(pAndLSummaryOf('1', '2024-03-05').read({ status: 0 })).toMatchObject({ folioSchemeCurVal: '₹0', cagr: '' });
});

it('a SIP shows four instalments at most, whatever is missing in it', () => {
  const months = Array.from({ length: 6 }, () => ({ monthName: 'Dec 26', sip_amount: 5000 }));
  const [full, empty] = liveSIPsOf('1').read({ status: 1, data: [{ previous_sip: months }, {}, null] })!;
  expect(full?.previous_sip).toHaveLength(4);
  expect(empty).toMatchObject({ sip_name: '', amount: '', previous_sip: [] });
});

it('an event without a policy says so', () => {
  const policyOf = (extra_parameter: unknown) =>
    upcomingEventsOf('1').read({ status: 1, data: [{ extra_parameter }] })![0]?.policyNumber;
  expect([null, { value: '' }, { value: 77 }].map(policyOf)).toEqual(['N/A', 'N/A', '77']);
});

it('transactions are narrowed to the very text of a type', () => {
  const types = ['Purchase', 'SIP Purchase', 'Demat Transfer in Rej'];
  const data = types.map((transaction_type) => ({ transaction_type }));
  const all = transactionsOf('1', '0').read({ status: true, data })!;
  expect(ofType(all, 'All')).toHaveLength(3);
  expect(ofType(all, 'Purchase')).toHaveLength(1);
  expect(['0', '1', '2'].map((flow) => getTransactionTypes(flow).length)).toEqual([40, 21, 21]);
});

it.each([
  [{ gain_loss: -1234.56, purchaseAmount: '1234567', cagr: 11.2 }, '₹-1,234', '₹12,34,567', '11.2%'],
  [{ gain_loss: '', cagr: 0 }, '₹0', '₹0', ''],
  [{ gain_loss: 'soon', purchaseAmount: null }, '-', '₹0', ''],
])('the profit and loss of %j', (summary, gain_loss, purchaseAmount, cagr) => {
  expect(figuresOf(summary)).toMatchObject({ gain_loss, purchaseAmount, cagr });
});
