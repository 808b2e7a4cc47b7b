import { expect, test } from 'vitest';

import { lendingInvestor, lendingStep } from './lending';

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
