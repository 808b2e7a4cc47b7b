import type { FieldCheck } from '@/components/faults';
import { withoutIds, type Entry } from '@/shared/sendOnce';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';
import { amountOf, rupees, type Amount } from '@/utils/money';

import { endpoints, own } from '../questions';

const names = [
  'availableCash',
  'availableMargin',
  'openingBalance',
  'payInAmount',
  'payOutAmount',
  'usedMargin',
  'withdrawalAmount',
] as const;

/** The investor's money with the partner. */
export type Funds = Record<(typeof names)[number], Amount | undefined>;

const fundsOf = (fields: Fields) =>
  Object.fromEntries(names.map((name) => [name, amountOf(textOf(fields[name]))])) as Funds;

export const clientFunds = () => own(endpoints.getClientFunds, (data) => (data ? fundsOf(fieldsOf(data)) : undefined));

/** No list shows a payout, but it raises what goes out in all. */
export const payoutsIn = ({ payOutAmount: sum }: Funds): Entry[] =>
  withoutIds(sum?.gt(0) ? [{ facts: `Pay Out: ${rupees(sum, 'paise')} in all` }] : []);

export const isTooMuch = (typed: string, cash: Amount | undefined) => (cash && amountOf(typed)?.gt(cash)) ?? false;

export interface FundsDraft {
  amount: string;
  isTicked: boolean;
}

/** Money that nobody knows of is for the partner to compare. */
export function withdrawalChecks({ amount: typed, isTicked }: FundsDraft, cash: Amount | undefined): FieldCheck[] {
  const amount = amountOf(typed);
  return [
    ['terms', isTicked ? undefined : 'Kindly accept the terms and conditions.'],
    ['amount', !typed || amount?.eq(0) ? 'Please enter amount' : undefined],
    ['amount', amount?.round(2).eq(amount) ? undefined : 'Please enter Amount'],
    ['amount', isTooMuch(typed, cash) ? 'Insufficient Funds' : undefined],
  ];
}

export const paymentModes = [
  { title: 'UPI', value: 'upi' },
  { title: 'NET-BANKING', value: 'netbanking' },
] as const;

export type PaymentMode = (typeof paymentModes)[number];

export const additionChecks = (draft: FundsDraft, mode: PaymentMode | undefined): FieldCheck[] => [
  ...withdrawalChecks(draft, undefined),
  ['paymentMode', mode ? undefined : 'Please select Payment Mode'],
];
