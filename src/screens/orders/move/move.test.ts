import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import { transactionModes } from '@/config/tables/orders';
import type { Scheme } from '@/shared/invest/schemes';

import { noQuantity } from '../parts/quantity';

import { bseTransferChecks, firstOn, noTransferLimits, type BsePlan } from './bsePlan';
import { switchLine, transferLine, type Move } from './moveLine';

const holding = { schemeName: 'Alpha', folioNo: '123/4', currentValuation: '9,000' } as Scheme;
const limits = { leastAmount: '1000', leastCount: '6', days: ['5', '20'] };

const plan: BsePlan = {
  frequency: 'MONTHLY',
  day: '20',
  count: '12',
  start: '2027-01-20',
  end: '2027-12-20',
  firstOrderToday: 'N',
};

test.each<[string, Partial<BsePlan>, string | undefined]>([
  ['2500', {}, undefined],
  ['2500', { frequency: '' }, 'Please select STP-AMC Frequency'],
  ['2500', { day: '' }, 'Please select STP-AMC Date'],
  ['2500', { start: undefined }, 'Please select STP-AMC Start Date'],
  ['2500', { day: '5' }, 'STP-AMC Date and STP-AMC Start Date should be same i.e. 5'],
  ['2500', { count: '5' }, 'Number of Installments should be greater or equal to 6'],
  ['2500', { count: '' }, 'Number of Installments should be greater or equal to 6'],
  ['2500', { count: '0', frequency: 'Daily' }, undefined],
  ['', {}, 'Please enter correct amount'],
  ['999', {}, 'Amount should be greater than or equal to minimum redemption amount ₹1000'],
  ['9000.01', {}, 'Amount should be less than or equal to Current Valuation ₹9000'],
  ['2500', { end: undefined }, 'STP-AMC End Date is not correct'],
])('a BSE transfer of %j with %j', (amount, part, words) =>
  expect(faultIn(bseTransferChecks({ ...plan, ...part }, limits, amount, holding))?.words).toBe(words),
);

test('where the fund house names no days, any start will do, but there has to be one', () => {
  const fault = (part: Partial<BsePlan>) =>
    faultIn(bseTransferChecks({ ...plan, ...part }, noTransferLimits, '2500', holding))?.words;
  expect(fault({ day: '' })).toBeUndefined();
  expect(fault({ day: '', start: undefined })).toBe('Please select STP-AMC Start Date');
});

test.each([
  ['20', '2027-01-20', '2027-01-20'],
  ['20', '2027-01-21', '2027-02-20'],
  ['30', '2027-01-31', '2027-03-30'],
  ['31', '2027-04-02', '2027-05-31'],
  ['', '2027-01-20', undefined],
] as const)('the calendar for transfers on day "%s" opens after %s on %s', (day, from, first) =>
  expect(firstOn(day, from)).toBe(first),
);

test('a least number of transfers that is no number limits nothing', () =>
  expect(faultIn(bseTransferChecks(plan, { ...limits, leastCount: 'NA' }, '2500', holding))).toBeUndefined());

test('a plan names its folio twice and a switch the one chosen for the target', () => {
  const move = {
    holding,
    member: { clientId: '7', clientCode: 'C1', memberId: '3' },
    target: { schemeName: 'Beta', schemeType: 'Debt' },
    mode: transactionModes[0],
    sourceCodes: 'A-GR',
    limits: { leastAmount: '0', leastUnits: '0', schemeCodes: 'B-GR' },
  } as Move;
  const line = transferLine(move, 'stp-amc', '2,500', plan) as [string, string][];
  expect(line.slice(5).map(([name, value]) => `${name}=${value}`)).toEqual([
    'section=stp-amc',
    'folioNo=123/4',
    'dpTxn=p',
    'fromSchemeName=Alpha',
    'fromSchemeCode=A-GR',
    'schemeName=Beta',
    'schemeCodes=B-GR',
    'schemeType=Debt',
    'amountUnitType=amount',
    'amountUnit=2500',
    'frequencyType=MONTHLY',
    'folioNo=123/4',
    'noOfWithdrawal=12',
    'firstOrderToday=N',
    'startDate=Jan 20, 2027',
    'endDate=Dec 20, 2027',
  ]);
  expect(switchLine(move, '0', { ...noQuantity, text: '700' })).toMatchObject({ folioNo: '0', amountUnit: '700' });
});
