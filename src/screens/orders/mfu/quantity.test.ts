import { expect, test } from 'vitest';

import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { mfuHoldingOf } from '@/shared/invest/mfuSchemes';

import { mfuQuantityFault, quantityHint, quantityKinds, volumeOf } from './quantity';

const [amount, units, all] = quantityKinds;
const holding = mfuHoldingOf({ currValuation: '1,20,500.50', freeAvaliableUnit: '1,250.125' });
const row = { minAmount: '500', maxAmount: '900000', minUnits: '0.5' } as MfuThreshold;

test.each([
  [amount, '', 'Please enter value'],
  [amount, '0', 'Please enter valid amount'],
  [amount, '1,00,00', 'Please enter valid amount'],
  [units, '12,345', '"12,345" can mean 12345 or 12.345 units. Please type one of these.'],
  [units, '2.5x', 'Please enter valid units'],
  [amount, '120500.51', 'Maximum amount should be ₹1,20,500.50'],
  [amount, '499.99', 'Minimum amount should be ₹500'],
  [amount, '1,20,500.50', undefined],
  [units, '0.4', 'Minimum units should be 0.5'],
  [units, '1250.126', 'Maximum units should be 1,250.125'],
  [units, '1250.125', undefined],
  [all, '', undefined],
])('%o of "%s"', (kind, text, fault) => expect(mfuQuantityFault({ kind, text }, holding, row)).toBe(fault));

test.each([
  [{ freeAvaliableUnit: 0 }, 'Please enter value'],
  [{ freeAvaliableUnit: '0' }, 'Please enter valid value'],
])('all units of %o', (record, fault) =>
  expect(mfuQuantityFault({ kind: all, text: '' }, mfuHoldingOf(record), row)).toBe(fault),
);

test('what cannot be valued cannot be sold by its value', () => {
  const unknown = mfuHoldingOf({ currValuation: 'N/A' });
  expect(mfuQuantityFault({ kind: amount, text: '600' }, unknown, row)).toBe('Maximum amount should be ₹N/A');
});

test('all units go out as the platform wrote them, whatever was typed before', () =>
  expect(volumeOf({ kind: all, text: '3' }, mfuHoldingOf({ freeAvaliableUnit: 12.5 }))).toBe(12.5));

test('a hint needs both limits, though it names the holding’s value', () => {
  const quantity = { kind: amount, text: '' };
  expect(quantityHint(quantity, holding, row)).toBe('Min ₹500\nMax ₹1,20,500.50');
  expect(quantityHint(quantity, holding, { ...row, maxAmount: '' })).toBe('');
  expect(quantityHint({ kind: units, text: '' }, holding, row)).toBe('Free Available Units 1,250.125');
});
