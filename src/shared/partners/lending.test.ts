import { expect, test } from 'vitest';

import { lendingInvestor, lendingStep } from './lending';
import { isLoanClient } from './loan';

test.each([
  [null, 'registration'],
  [{}, 'documents'],
  [{ kycDone: false, authorisationAndRBICompliance: true }, 'documents'],
  [{ kycDone: 'true', authorisationAndRBICompliance: true }, 'documents'],
  [{ kycDone: true }, 'verification'],
  [{ kycDone: true, authorisationAndRBICompliance: 'true' }, 'verification'],
  [{ kycDone: true, authorisationAndRBICompliance: true }, 'done'],
])('the record %j leaves the investor at: %s', (data, step) =>
  expect(lendingStep(lendingInvestor().read({ status: 1, data })!)).toBe(step),
);

test('a reply that leaves out what it is about registers nobody anew', () => {
  expect(lendingInvestor().read({ status: 1 })).toBeUndefined();
  expect([{}, { status: 0 }, { status: 1 }].map(isLoanClient().read)).toEqual([undefined, false, true]);
});
