import type { Question } from '@/api/questions';
import {
  choice,
  date,
  fact,
  isEmpty,
  isNoMobile,
  seen,
  suggest,
  text,
  type FormPageRules,
} from '@/components/form/page';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { registrationFields } from '@/shared/partners/lending';
import { investorIds } from '@/shared/partners/signedIn';
import { fieldsOf, listOf, textOf } from '@/utils/fields';
import { amountOf } from '@/utils/money';
import { isOfAge } from '@/utils/timing';
import { validateAadhaarNumber, validateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

import { endpoints, own, silent, type LendingMaster } from '../questions';

export type Form = Record<(typeof registrationFields)[number], string>;

export const blank: Form = {
  ...(Object.fromEntries(registrationFields.map((field) => [field, ''])) as Form),
  country: 'India',
};

/** What the platform knows of an investor whom the partner doesn't know yet. */
export const knownDetails = (): Question<Partial<Form>> => ({
  ...own(endpoints.fetchDetailsForPrefilled, (data) => {
    const known = fieldsOf(data);
    const home = fieldsOf(known.homeAddress);
    const [bank] = listOf(known.bankDetailArray, (fields) => fields);
    const aadhar = textOf(known.aadhar);
    return {
      full_name: textOf(known.name),
      mobile_number: textOf(known.mobile),
      email: textOf(known.email),
      date_of_birth: textOf(known.DOB),
      pan: textOf(known.pan),
      aadhar: validateAadhaarNumber(aadhar) ? '' : aadhar,
      city: textOf(home.homeCity),
      pin: textOf(home.homePin),
      address_line_1: textOf(home.homeAddress),
      bank_name: textOf(bank?.bankName),
      account_number: textOf(bank?.bankAccount),
      ifsc_code: textOf(bank?.bankIfsc),
    };
  }),
  json: { arn_id: getArnIDforAPI(), client_id: getClientIDString() },
});

interface Branch {
  code: string;
  bank: string;
}

const branchesOf = (search_string: string): Question<Branch[]> => ({
  ...own(endpoints.searchByIFSCCode, (data) =>
    listOf(data, ({ IFSC_CODE, BANK }) => ({ code: textOf(IFSC_CODE), bank: textOf(BANK) })),
  ),
  json: { search_string },
  words: silent,
});

const named = (names: readonly string[] | undefined) => names?.map((name) => ({ name }));

const digits = (typed: string) => typed.replace(/\D/g, '');
const amount = (typed: string) => typed.replace(/[^\d.,]/g, '');

const isNotAsLongAs = (length: number) => (value: string) => value.length !== length;

export const registrationForm = (master?: LendingMaster): FormPageRules<Form> => ({
  rows: [
    text('full_name', 'Full Name'),
    text('email', 'Email', { keys: 'email' }),
    text('mobile_number', 'Mobile Number', { keys: 'phone', clean: digits }),
    date('date_of_birth', 'Date of Birth', { latest: 'adult' }),
    choice('Gender', { gender: 'name' }, named(master?.genders)),
    choice('Marital Status', { marital_status: 'name' }, named(master?.maritalStatuses)),
    text('annual_income', 'Annual Income', { keys: 'digits', clean: amount }),
    text('address_line_1', 'Address'),
    text('landmark', 'Landmark'),
    text('city', 'City'),
    choice('State', { state: 'name' }, named(master?.states)),
    fact('Country', ['country'], ({ country }) => country),
    text('pin', 'Pincode', { keys: 'phone', clean: digits }),
    text('pan', 'PAN Number', { keys: 'capitals' }),
    text('aadhar', 'Aadhaar Number', { keys: 'phone' }),
    suggest('ifsc_code', 'IFSC Code', {
      keys: 'capitals',
      from: 4,
      ask: branchesOf,
      write: ({ code, bank }) => `${code} | ${bank}`,
      take: ({ code, bank }) => ({ ifsc_code: code, bank_name: bank, account_number: '', account_type: '' }),

      typed: ({ code, bank }, text) => (code === text.toUpperCase() ? { bank_name: bank } : undefined),
    }),
    text('bank_name', 'Bank Name'),
    text('account_number', 'Account Number', { keys: 'digits', clean: digits }),
    choice('Account Type', { account_type: 'name' }, named(master?.accountTypes)),
  ],
  checks: [
    ['full_name', isEmpty, 'Please enter full name.'],
    ['email', validateEmail, 'Please enter valid email address.'],
    ['mobile_number', isNoMobile, 'Please enter 10 digit mobile number.'],
    ['date_of_birth', validateDOB, 'Please enter DOB in correct format DD/MM/YYYY'],
    ['date_of_birth', (born: string) => !isOfAge(born), 'You must be at least 18 years old.'],
    ['gender', isEmpty, 'Please select Gender.'],
    ['marital_status', isEmpty, 'Please select Marital Status.'],
    ['annual_income', isEmpty, 'Please enter Annual Income.'],
    ['annual_income', (income: string) => !amountOf(income), 'Please enter correct Annual Income.'],
    ['address_line_1', isEmpty, 'Please enter Address.'],
    ['landmark', isEmpty, 'Please enter Landmark of address.'],
    ['city', isEmpty, 'Please enter City.'],
    ['state', isEmpty, 'Please select State.'],
    ['pin', isNotAsLongAs(6), 'Please enter 6 digit Pincode.'],
    ['pan', validatePANCardNumber, 'Enter correct PAN Number.'],
    ['aadhar', validateAadhaarNumber, 'Enter correct Aadhaar Number.'],
    ['bank_name', isEmpty, 'Please enter Bank Name.'],
    ['account_type', isEmpty, 'Please select Account Type.'],
    [
      'account_number',
      ({ length }: string) => length < 8 || length > 16,
      'Please enter Account Number of 8-16 digit length.',
    ],
    ['ifsc_code', isNotAsLongAs(11), 'Please enter correct IFSC Code.'],
  ],
});

/** The partner wants the income in whole rupees. */
export const registrationOf = (form: Form) => ({
  url: endpoints.registerInvestorToDuzOze,
  json: {
    ...investorIds(),
    ...seen(registrationForm(), form),
    annual_income: Math.trunc(Number(amountOf(form.annual_income))),
  },
});
