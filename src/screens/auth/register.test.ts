import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';

import { existingAccount, formForPan, registerChecks, registerFields, verifyFields, withNameOf } from './register';

const filled = {
  panNo: 'bqtps4821k',
  name: ' Nisha Sawant ',
  emailId: 'nisha@example.com',
  moblieNo: '9845000000',
  dateOfBirth: '05/01/1990',
  isLookedUp: true,
  isNameKnown: false,
};

test.each([
  [formForPan('BQTPS48'), 'Please enter correct PAN Card details.'],
  [formForPan('BQTPS4821K'), undefined],
  [{ ...filled, panNo: 'BQTPS48', name: '' }, 'Please enter correct PAN Number.'],
  [{ ...filled, name: '', emailId: '' }, 'Please enter user name'],
  [{ ...filled, emailId: 'nisha' }, 'Please enter a valid email id'],
  [{ ...filled, moblieNo: '' }, 'Please enter moblie number'],
  [{ ...filled, dateOfBirth: '' }, 'Please select date of birth.'],
  [filled, undefined],
])('%o: %s', (form, fault) => expect(faultIn(registerChecks(form))?.words).toBe(fault));

test('the name goes out without blanks at first, and as typed with the one-time password', () => {
  expect(registerFields(filled)).toMatchObject({ name: 'Nisha Sawant', dob: '05/01/1990' });
  expect(verifyFields(filled, '123456')).toMatchObject({ name: ' Nisha Sawant ', otpNumber: '123456' });
});

test('a name that comes for another PAN than the present one is dropped', () => {
  const form = formForPan('BQTPS4821K');
  expect(withNameOf(form, 'CVRPD9037L', 'Harish Dabholkar')).toBe(form);
  expect(withNameOf(form, 'BQTPS4821K', 'Nisha Sawant')).toMatchObject({ name: 'Nisha Sawant', isNameKnown: true });
  expect(withNameOf(form, 'BQTPS4821K')).toMatchObject({ name: '', isLookedUp: true, isNameKnown: false });
});

test('an account counts as given only with both its user name and its password', () => {
  expect(existingAccount({ userName: 'nisha', Password: 'secret' })).toEqual({ userName: 'nisha', password: 'secret' });
  expect(existingAccount({ userName: 'nisha', Password: '' })).toBeUndefined();
});
