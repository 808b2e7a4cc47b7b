import { beforeEach, expect, test } from 'vitest';

import { faultOf } from '@/components/form/page';
import { setLoginData } from '@/session/sessionStore';

import { clientForm } from './clientForm';
import { nomineeForm } from './nomineeForm';
import { blankPapers, type Papers } from './papers';
import { addressLine, openingPage, recordOf } from './record';

const login = {
  name: 'Lakshmi',
  user_pan: 'CDEPP1745M',
  user_dob: '1990-10-30T00:00:00Z',
  user_mobile: 9900310453,
  user_email: 'lakshmi@example.com',
};

const applicant: Partial<Papers['client']> = {
  addr_type: '2',
  addr1: '2, Car Street',
  country: 'IND',
  state: 'KA',
  city: 'Mangaluru',
  pincode: '575003',
  mobile_relation: 'SE',
  email_relation: 'SE',
  hold_nature: 'SI',
  tax_status: '01',
};
const nominee: Partial<Papers['nominee']> = {
  nominee_opted: 'Y',
  nominee1_name: 'Isha',
  nominee1_email: 'isha@example.com',
  nominee1_dob: '05-Jan-1990',
  nominee1_mobile: '9900310453',
  nominee1_id_type: '4',
  nominee1_id_number: 'P123456',
  nominee1_addr1: '2, Car Street',
  nominee1_country: 'IND',
  nominee1_state: 'KA',
  nominee1_city: 'Mangaluru',
  nominee1_pincode: '575003',
  nominee1_relation: 'Daughter',
};

const papersOf = (client: Partial<Papers['client']> = {}, others: Partial<Papers> = {}): Papers => {
  const blank = blankPapers();
  return { ...blank, client: { ...blank.client, ...applicant, ...client }, ...others };
};
const withNominee = (changes: Partial<Papers['nominee']> = {}) => ({
  ...blankPapers().nominee,
  ...nominee,
  ...changes,
});

beforeEach(() => setLoginData(JSON.stringify(login)));

test('the pages start from the account, and a missing name stays missing', () => {
  expect(blankPapers().client).toMatchObject({ inv_name: 'Lakshmi', dob: '30-Oct-1990', mobile_no: '9900310453' });
  setLoginData('{}');
  expect(blankPapers().client).toMatchObject({ inv_name: '', dob: '' });
});

test('nothing that has left the pages reaches the exchange', () => {
  const papers = papersOf(
    { exempt_ref_no: 'X1', jh1_name: 'Anand', jh2_pan: 'ABCPK1234F', resident_flag: 'Y', nri_addr1: 'Marina Way' },
    { nominee: withNominee({ nominee1_guard_name: 'Anand' }) },
  );
  const record = recordOf(papers);
  expect(Object.keys(record)).toHaveLength(191);
  expect(record).toMatchObject({ no_of_nominee: '1', nominee1_percent: '100', nominee1_type: 'N', nominee_soa: 'Y' });
  expect([record.exempt_ref_no, record.jh1_name, record.jh2_pan, record.nri_addr1, record.nominee1_guard_name]).toEqual(
    Array(5).fill(''),
  );
  const joint = recordOf(
    papersOf({ hold_nature: 'JO', jh1_name: 'Anand', resident_flag: 'N', nri_addr1: 'Marina Way' }),
  );
  expect(joint).toMatchObject({ jh1_name: 'Anand', nri_addr1: 'Marina Way', no_of_nominee: '0', nominee_opted: 'N' });
});

test.each<[Partial<Papers['client']>, string | undefined]>([
  [{}, undefined],
  [{ pan: 'CDEPP1745' }, 'Enter correct PAN Number.'],
  [{ pincode: '' }, 'Please select City | Pincode of investor.'],
  [{ mobile_no: '990031045' }, 'Please enter Mobile Number of investor.'],
  [{ exemption: 'Y', exempt_category: '01' }, 'Please enter Exemption PAN Reference No.'],
  [{ hold_nature: 'JO', tax_status: '' }, 'Please enter 1st Holder Name.'],
  [{ resident_flag: 'N' }, 'Please enter NRI Address 1.'],
])('an applicant with %o hears: %s', (client, words) => {
  expect(faultOf(clientForm(), papersOf(client).client)?.words).toBe(words);
});

test.each<[Partial<Papers['nominee']>, string | undefined]>([
  [{}, undefined],
  [{ nominee1_id_number: 'P12345' }, 'Please enter 1st Nominee valid Passport.'],
  [
    { nominee1_id_type: '2', nominee1_id_number: '482' },
    'Please enter last four digit of 1st Nominee valid AADHAR No.',
  ],
  [{ nominee1_type: 'Y' }, 'Please enter Guardian Name of 1st Nominee.'],
  [{ nominee_opted: 'N', nominee1_name: '' }, undefined],
])('a nominee with %o hears: %s', (changes, words) => {
  expect(faultOf(nomineeForm(), withNominee(changes))?.words).toBe(words);
});

test('a resumed registration opens no page behind an incomplete one', () => {
  expect(openingPage(papersOf({ addr1: '' }), 4)).toBe(0);
  expect(openingPage(papersOf(), 4)).toBe(2);
  expect(openingPage(papersOf(), 1)).toBe(1);
  expect(openingPage(papersOf({}, { nominee: withNominee({ nominee1_name: '' }) }), 4)).toBe(1);
});

test('a nominee takes over the lines that the applicant has given', () => {
  expect(addressLine(papersOf({ addr3: 'Hampankatta' }))).toBe('2, Car Street, Hampankatta');
  expect(addressLine(papersOf({ addr1: '' }))).toBe('');
});
