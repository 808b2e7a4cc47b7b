import { expect, test } from 'vitest';

import { quantityFault, quantityFields, quantityKinds } from './quantity';

const [amount, units, all] = quantityKinds;
const holding = { currentValuation: '1,25,000.50', freeAvailableUnits: '1,540.250' };
const least = { leastAmount: '500', leastUnits: '1.000' };

test.each([
  [amount, '', holding, 'Please enter valid Amount'],
  [amount, '25x', holding, 'Please enter valid Amount'],
  [units, '0', holding, 'Please enter valid No. of Units'],
  [units, '1,500', holding, '"1,500" can mean 1500 or 1.500 units. Please type one of these.'],
  [amount, '499.99', holding, 'Amount should be greater than or equal to minimum redemption amount ₹500'],
  [amount, '500', holding, undefined],
  [amount, '1,25,000.50', holding, undefined],
  [amount, '125000.51', holding, 'Amount should be less than or equal to Current Valuation ₹125000.5'],
  [units, '0.999', holding, 'Units should be greater than or equal to minimum redemption quantity 1.000'],
  [units, '1540.25', holding, undefined],
  [units, '1540.251', holding, 'Units should be less than or equal to free available units 1540.25'],
  [all, '', holding, undefined],
  [all, '', { ...holding, freeAvailableUnits: '0' }, 'You don’t have any free available units.'],
  [all, '', { ...holding, freeAvailableUnits: '' }, 'Please enter valid All Units'],
])('%j of %j leave a holding', (kind, text, held, words) =>
  expect(quantityFault({ kind, text }, held, least)).toBe(words),
);

test('all units go as the platform wrote them, whatever was typed before', () => {
  expect(quantityFields({ kind: all, text: '7' }, holding)).toEqual({
    amountUnitType: 'allUnit',
    amountUnit: '1,540.250',
  });
  expect(quantityFields({ kind: units, text: '1,200.5' }, holding).amountUnit).toBe('1200.5');
});
