import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import { addDays, getNSEFormattedDate } from '@/utils/dates';
import { get18YearsBackDateForBirthDate } from '@/utils/timing';

import { logDayText, pdfName, viewTypes, type LogChoice } from './logs';
import { loanChecks } from './onboarding';
import { loanOf } from './summary';

const eighteenToday = get18YearsBackDateForBirthDate();

const form = { fullName: 'Sunita Nadkarni', pan: 'agtpn7730c', dob: '03-Feb-1974' };

test.each([
  [{ ...form, fullName: '', pan: '' }, 'Enter your full name.'],
  [{ ...form, pan: 'AGTPN' }, 'Enter correct PAN Number.'],
  [{ ...form, dob: '' }, 'Please select DOB'],
  // The picker's limit doesn't meet a date that was filled in from the login.
  [{ ...form, dob: getNSEFormattedDate(addDays(eighteenToday, 1)) }, 'You must be at least 18 years old.'],
  [{ ...form, dob: getNSEFormattedDate(eighteenToday) }, undefined],
  [form, undefined],
])('%o: %s', (typed, fault) => expect(faultIn(loanChecks(typed))?.words).toBe(fault));

test.each([
  ['ACTIVE', true, 'ACTIVE'],
  ['APPROVED_NOT_DISBURSED', true, 'APPROVED_NOT_DISBURSED'],
  ['CLOSED', false, 'CLOSED'],
  [undefined, false, '-'],
])('a credit line that is %s counts as active: %s', (creditStatus, isActive, status) =>
  expect(loanOf({ creditDetails: { creditStatus } })).toMatchObject({ isActive, status }),
);

test('what is nothing or missing is a dash, and amounts are cut', () => {
  const { credit, application } = loanOf({
    creditDetails: { totalCreditAmount: '1234567.89', chargesDueAmount: 0, currentApplicableInterestRate: 10.5 },
    leadStatusDetails: { applicationStatus: 'identity_check_pending' },
  });
  expect(credit).toMatchObject({ total: '₹12,34,567', chargesDue: '-', interestDue: '-', rate: '10.5 %' });
  expect(application).toMatchObject({ status: 'Identity Check Pending', rate: '- %' });
});

test.each([
  ['05-Mar-1990', '05 Mar 1990'],
  ['2026-12-05', '05 Dec 2026'],
  ['soon', 'soon'],
  ['', ''],
])('the day "%s" reads "%s"', (text, shown) => expect(logDayText(text)).toBe(shown));

test('a document is named after its days', () => {
  const choice: LogChoice = { from: '2024-01-01', to: '2024-03-31', view: viewTypes[1] };
  expect(pdfName(choice)).toBe('transaction_logs_2024-01-01_to2024-03-31.pdf');
});
