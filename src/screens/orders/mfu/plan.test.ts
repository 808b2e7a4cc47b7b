import { describe, expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { getFormattedDateForKYC } from '@/utils/dates';

import { planChecks, planOf, type PlanChoice } from './plan';

const today = '2025-03-10';

const monthly: MfuThreshold = {
  frequency: 'M',
  option: 'S',
  days: ['1', '5', '20'],
  minCount: '6',
  maxCount: '60',
  minAmount: '499.5',
  maxAmount: '100000',
  minTotal: '6000',
  minUnits: '',
};
const weekly = { ...monthly, frequency: 'W', option: 'A', days: [] };
const rows = [monthly, weekly, { ...monthly, option: 'X' }, { ...monthly, minCount: '' }];
const chosen: PlanChoice = { row: 0, day: '20', count: '12' };

test.each<[string, PlanChoice, string, string]>([
  ['a month’s own day', chosen, '20/04/2025', '20/04/2026'],
  ['any date', { ...chosen, row: 1 }, '18/03/2025', '10/06/2025'],
  ['a start picked by hand', { ...chosen, start: '2025-06-30' }, '30/06/2025', '30/06/2026'],
  ['a picked start that has passed', { ...chosen, row: 1, start: '2025-03-17' }, '18/03/2025', '10/06/2025'],
  ['no day yet', { ...chosen, day: '' }, '-', '-'],
  ['a day that the scheme no longer has', { ...chosen, day: '7' }, '-', '-'],
  ['too few instalments', { ...chosen, count: '5' }, '20/04/2025', '-'],
  ['too many instalments', { ...chosen, count: '61' }, '20/04/2025', '-'],
  ['days of an unknown kind', { ...chosen, row: 2 }, '-', '-'],
  ['a count without limits', { ...chosen, row: 3 }, '20/04/2025', '-'],
])('the dates of a plan with %s', (_, choice, start, end) => {
  const plan = planOf(rows, choice, today);
  expect([plan.start, plan.end].map((date) => getFormattedDateForKYC(date))).toEqual([start, end]);
});

describe('a plan is refused', () => {
  const faults = (choice: PlanChoice, amount: string) =>
    (['SIP', 'SWP', 'STP'] as const).map(
      (kind) => faultIn(planChecks(planOf(rows, choice, today), amount, kind))?.words,
    );

  test.each<[string, PlanChoice, string, [sip: string, swp: string, stp: string]]>([
    [
      'without anything',
      { day: '', count: '' },
      '',
      ['Please enter valid amount', 'Please select Frequency', 'Please select Frequency'],
    ],
    [
      'without a day',
      { ...chosen, day: '' },
      '1000',
      ['Please select SIP Date', 'Please select SWP Date', 'Please select stp Date'],
    ],
    [
      'without a start',
      { ...chosen, row: 2 },
      '1000',
      ['Please select SIP start date', 'Please select SWP start date', 'Please select stp start date'],
    ],
    [
      'without an end, and below the minimum',
      { ...chosen, row: 3 },
      '499',
      ['Please select SIP end date', 'Minimum amount should be ₹500', 'Minimum amount should be ₹500'],
    ],
    [
      'with an amount that is not wholly a number',
      chosen,
      '1,00,00',
      ['Please enter valid amount', 'Please enter SWP amount', 'Please enter stp amount'],
    ],
  ])('%s', (_, choice, amount, words) => expect(faults(choice, amount)).toEqual(words));

  test.each([
    ['', '1000', 'Please enter No. of Installments'],
    ['0', '1000', 'Please enter No. of Installments'],
    ['24.5', '1000', 'Please enter No. of Installments'],
    ['5,00,000', '1000', 'Maximum installment should be 60'],
    ['61', '1000', 'Maximum installment should be 60'],
    ['5', '1000', 'Minimum installment should be 6'],
    ['12', '1,00,000.01', 'Maximum amount should be ₹100000'],
  ])('with "%s" instalments of %s', (count, amount, fault) =>
    expect(faults({ ...chosen, count }, amount)).toEqual([fault, fault, fault]),
  );

  test('when its instalments come to too little', () => {
    const plan = planOf(
      [{ ...monthly, minCount: '1', minAmount: '100', minTotal: '1000' }],
      { ...chosen, count: '3' },
      today,
    );
    expect(faultIn(planChecks(plan, '300', 'SWP'))?.fault).toEqual({
      title: 'Message',
      alert: 'Minimum cummulative amount should be ₹1000 minimum SIP amount should be ₹333.3333333333333',
    });
    expect(faultIn(planChecks(plan, '333.34', 'SWP'))).toBeUndefined();
  });
});
