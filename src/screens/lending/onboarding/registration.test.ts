import { expect, test } from 'vitest';

import { faultOf } from '@/components/form/page';

import { formOf, openPapers, withTyped } from './papers';
import { knownDetails, registrationForm, registrationOf, type Form } from './registration';

const complete: Form = {
  full_name: 'Sunita Nadkarni',
  email: 'sunita@example.com',
  mobile_number: '9845031042',
  gender: 'Female',
  date_of_birth: '03/02/1974',
  marital_status: 'Married',
  annual_income: '1,00,000.75',
  address_line_1: '27, Fourth Cross',
  landmark: 'Temple',
  city: 'Bengaluru',
  state: 'Karnataka',
  country: 'India',
  pin: '560003',
  pan: 'agtpn7730c',
  aadhar: '500012340102',
  bank_name: 'Mandara Bank',
  account_number: '12345678',
  account_type: 'Savings',
  ifsc_code: 'MDLB0001042',
};

test.each([
  [{}, undefined],
  [{ account_number: '1234567890123456' }, undefined],
  [{ account_number: '1234567' }, 'Please enter Account Number of 8-16 digit length.'],
  [{ account_number: '12345678901234567' }, 'Please enter Account Number of 8-16 digit length.'],
  // The first question that is answered wrongly speaks; the bank's type comes before its number.
  [{ account_number: '', account_type: '' }, 'Please select Account Type.'],
  [{ ifsc_code: 'MDLB000104', pin: '5600' }, 'Please enter 6 digit Pincode.'],
  [{ ifsc_code: 'MDLB000104' }, 'Please enter correct IFSC Code.'],
  [{ annual_income: ',' }, 'Please enter correct Annual Income.'],
  [{ date_of_birth: '1974-02-03' }, 'Please enter DOB in correct format DD/MM/YYYY'],
  [{ date_of_birth: `03/02/${new Date().getFullYear() - 12}` }, 'You must be at least 18 years old.'],
])('a registration with %j', (changes, words) =>
  expect(faultOf(registrationForm(), { ...complete, ...changes })?.words).toBe(words),
);

test('the income goes out in whole rupees and the PAN in capitals, everything else as it was typed', () =>
  expect(registrationOf(complete).json).toMatchObject({ ...complete, annual_income: 100000, pan: 'AGTPN7730C' }));

test('what was typed lies over what the platform knows, and so does what was emptied', () => {
  const { typed } = openPapers().papers.getState();
  const form = formOf(withTyped(withTyped(typed, { city: 'Mysuru' }), { pin: '' }), {
    pin: '560003',
    pan: 'AGTPN7730C',
  });
  expect(form).toMatchObject({ city: 'Mysuru', pin: '', pan: 'AGTPN7730C', country: 'India', landmark: '' });
});

test('an account is registered as it was shown, and what the platform knows of it leaves with its branch', () => {
  const { typed } = openPapers().papers.getState();
  const known = { ifsc_code: 'KNVB0001042', bank_name: 'Konkan Navkar Bank', account_number: '123456789012' };
  const numbered = withTyped(typed, { account_number: '998877665544' }, known);
  const newer = { ifsc_code: 'MDLB0001042', bank_name: 'Mandara Bank' };
  expect(formOf(numbered, newer)).toMatchObject({ ...known, account_number: '998877665544' });
  const renamed = withTyped(typed, { bank_name: 'Mandara' }, known);
  const moved = formOf(withTyped(renamed, { ifsc_code: 'M' }, known), known);
  expect(moved).toMatchObject({ bank_name: 'Mandara', account_number: '' });
});

test('an Aadhaar number that cannot be one is not taken over', () => {
  const known = knownDetails().read({ status: 1, data: { name: 'Sunita', aadhar: 'XXXX0102', bankDetailArray: [] } });
  expect(known).toMatchObject({ full_name: 'Sunita', aadhar: '', bank_name: '', city: '' });
});
