/*
 * Checks the plain functions behind the account screens: the faults found in the help and password
 * forms, the distributor's contact details as read from replies, and the texts made for birth
 * dates and tool titles. No screen is drawn; each test feeds in values and compares what comes
 * back.
 */
import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';

import { captionOf } from './research/research';
import { birthDateText } from './settings/profile';
import { passwordChecks } from './settings/password';
import { contactDetails, contactOf } from './support/contact';
import { helpChecks, helpFormOf } from './support/help';

/**
 * A query without faults, which the cases below spoil field by field.
 */
const query = {
  ...helpFormOf({ name: 'VIKRAM nadkarni', user_mobile: '9845031041', user_email: 'vikram@example.com' }),
  queryType: 'Other',
  message: 'Hello',
};

// Several rows spoil two fields at once to pin the order of the checks: with a bad email and no
// query type, the email is reported. The last row changes nothing and must give no fault.
test.each([
  [{ name: '', moblieNo: '' }, 'Please enter user name'],
  [{ moblieNo: '', email: '' }, 'Please enter moblie No'],
  [{ moblieNo: '98450310412' }, 'Please enter 10 digit mobile number.'],
  [{ email: 'vikram@example', queryType: '' }, 'Please enter a valid Email Id.'],
  [{ queryType: '', message: '' }, 'Please select query type.'],
  [{ message: '' }, 'Please enter message'],
  [{}, undefined],
])('a query with %o', (changes, fault) => {
  expect(query.name).toBe('Vikram Nadkarni');
  expect(faultIn(helpChecks({ ...query, ...changes }))?.words).toBe(fault);
});

// Letter case counts, so "new" and "New" do not match. The space that ends the third message is
// part of the expected text.
test.each([
  ['', '', '', 'Please enter old password'],
  ['old', '', 'new', 'Please enter new password'],
  ['old', 'new', '', 'Please enter confirm password '],
  ['old', 'new', 'New', "Password don't match"],
  ['old', 'new', 'new', undefined],
])('the passwords %j, %j and %j', (oldPassword, newPassword, confirmPassword, fault) => {
  expect(faultIn(passwordChecks({ oldPassword, newPassword, confirmPassword }))?.words).toBe(fault);
});

test('a distributor may have several numbers and no website', () => {
  // Commas part the numbers and a slash does not, and the comma at the end adds no empty entry. A
  // number becomes text; blanks and null become empty lists.
  const contact = contactOf({ mobile: '98450 10420, 98450/10421,', phone: 8041110420, weburl: '  ', email: null });
  expect(contact).toMatchObject({
    moblieNo: ['98450 10420', '98450/10421'],
    phoneNo: ['8041110420'],
    website: [],
    email: [],
    nameOfAdvisor: '',
  });
});

test('a reply without the distributor leaves the known details as they are', () => {
  expect(contactDetails().question.read({ status: 1, Data: null })).toBeUndefined();
});

// With slashes the day comes first: 05/01 is the 5th of January. 08/14 would need a 14th month, so
// that text comes back unchanged, as does one that is no date.
test.each([
  ['1971-08-14', 'Aug 14, 1971'],
  ['05/01/1971', 'Jan 05, 1971'],
  ['08/14/1971', '08/14/1971'],
  ['not known', 'not known'],
])('a birth date that came as %s', (text, shown) => expect(birthDateText(text)).toBe(shown));

test('only a short title has its words below each other', () => {
  expect(captionOf('NAV Finder')).toBe('NAV\nFinder');
  expect(captionOf('Cost of Delay')).toBe('Cost of Delay');
});
