import { expect, test } from 'vitest';

import { faultOf, isShown } from '@/components/form/page';
import { setLoginData } from '@/session/sessionStore';

import { addressForm, isOpen, proofOf, readAddress } from './address';
import { fatcaDataOf, fatcaForm, kycDataOf } from './forms';
import { blankPapers, nothingAccepted, papersIn, type ProofName } from './papers';
import { forensicsOf, openingPage, recordOf } from './record';

const { address: blank, form, fatca } = blankPapers();

const splitAddress = { city: ['Mysuru'], district: ['Mysuru'], state: [['WEST BENGAL', 'WB']], pincode: '570001' };
const read = { name: 'MEERA', address: '5, Temple Road', dob: '19/07/1993', pincode: '560001', splitAddress };
const place = { address: '5, Temple Road', city: 'Mysuru', state: 'West Bengal', district: 'Mysuru' };

test.each<[ProofName, object, object]>([
  [
    'aadhaarDigiLocker',
    { uid: 'xxxx0451' },
    { type: 'aadhaarDigiLocker', uid: 'xxxx0451', pincode: '570001', dob: '19/07/1993' },
  ],
  [
    'passport',
    { passportNumber: 'N1', issueDate: '14/03/2019', expiryDate: '13/03/2029' },
    {
      type: 'passport',
      passportNumber: 'N1',
      issueDate: '14/03/2019',
      expiryDate: '13/03/2029',
      pincode: '560001',
      birthDate: '19/07/1993',
    },
  ],
  ['voterid', { epicNumber: 'KNV7' }, { type: 'voterId', epicNumber: 'KNV7', pincode: '560001', dob: '19/07/1993' }],
])('what is read from the proof "%s" is saved under its own names', (documentType, own, saved) => {
  const chosen = { ...blank, documentType, gotAadhaarDigiLockerDetails: true };
  const filled = { ...chosen, ...readAddress(chosen, { ...read, ...own }) };
  expect(faultOf(addressForm, filled)).toBeUndefined();
  expect(proofOf(filled)).toEqual({ name: 'MEERA', ...place, ...saved });
});

test('a proof asks for its own number and dates, and a reading without them leaves them empty', () => {
  const licence = { ...blank, documentType: 'drivingLicence' as const };
  const filled = { ...licence, ...readAddress(licence, { ...read, dob: '1993-07-19', number: 'KA01' }) };
  expect(faultOf(addressForm, filled)?.words).toBe('Please enter DOB in correct format DD/MM/YYYY');
  expect(faultOf(addressForm, { ...filled, dob: '19/07/1993' })?.words).toBe(
    'Please enter correct Driving Licence issue date in format DD/MM/YYYY',
  );
  expect(isOpen(blank)).toBe(false);
});

test('a number that DigiLocker does not tell can be given', () => {
  const chosen = { ...blank, gotAadhaarDigiLockerDetails: true };
  const filled = { ...chosen, ...readAddress(chosen, read) };
  const fieldOf = (form: typeof blank) =>
    addressForm.rows.find((row) => row.fields.includes('aadhaarNumber') && isShown(row, form))?.kind;
  expect([filled, { ...filled, aadhaarNumber: 'xxxxxxxx0451' }].map(fieldOf)).toEqual(['text', 'fact']);
  const isRight = (aadhaarNumber: string) => !faultOf(addressForm, { ...filled, aadhaarNumber });
  expect(['', '451', '45x1', '0451', 'xxxxxxxx0451'].map(isRight)).toEqual([false, false, false, true, true]);
});

const session = { channelObject: {}, onboardingObject: { id: 'o' }, investorObject: { id: 'i', userId: 'u' } };
const accepted = {
  ...nothingAccepted,
  identity: { ...nothingAccepted.identity, name: 'Meera', panNumber: 'BMDPK6207E', dob: '19/07/1993' },
  address: { ...nothingAccepted.address, address: '5, Temple Road' },
  kycData: '{"emailId":"meera@example.com","gender":"F"}',
  signatureImageUrl: 'https://files.example/1',
};

test.each([
  ['all is known', 8, accepted, session, 8],
  ['nothing is known', 7, nothingAccepted, session, 1],
  ['the forms are missing', 7, { ...accepted, kycData: '' }, session, 4],
  ['an earlier page was opened last', 2, accepted, session, 2],
  ['there is no login', 5, accepted, { ...session, investorObject: {} }, 0],
])('goes on where the final record will be whole: %s', (_, saved, known, logins, page) =>
  expect(openingPage(saved, known, logins)).toBe(page),
);

test('the final record is made of what was accepted', () => {
  expect(recordOf(accepted, session)).toMatchObject({
    name: 'Meera',
    PAN: 'BMDPK6207E',
    email: 'meera@example.com',
    Gender: 'F',
    occupation: { emailId: 'meera@example.com' },
    merchantId: 'u',
    onboardingId: 'o',
  });
});

test('the place of the network counts before that of the phone, but 0 is none', () => {
  const { userData } = forensicsOf({ latitude: 0, longitude: '76.6' }, { latitude: 12.3, longitude: 1 }, true);
  expect(Object.keys(userData)).toHaveLength(10);
  expect(userData.thankyou.browserData).toMatchObject({ userLat: 12.3, userLong: 76.6 });
});

test('a calling code travels as the number at its start, and the PAN of the login stands in for an unread one', () => {
  setLoginData('{"user_pan":"AFXPN4521K"}');
  const codeOf = (countryCode: string) => kycDataOf({ ...form, countryCode }, nothingAccepted).countryCode;
  expect(['91', '+44', '+1 684'].map(codeOf)).toEqual([91, 44, 1]);
  expect(kycDataOf(form, nothingAccepted).panNumber).toBe('AFXPN4521K');
});

test('who has answered the questions for taxes on another phone is asked anew, with nothing chosen', () => {
  const faultAfter = (saved: number) => faultOf(fatcaForm, blankPapers(saved).fatca)?.field;
  expect([5, 6].map(faultAfter)).toEqual([undefined, 'pep']);
  // Also after a step back, as long as this phone knows nothing of the onboarding.
  const opened = { ...blankPapers(4), ...papersIn('o', blankPapers(4)) };
  expect(faultOf(fatcaForm, opened.fatca)?.field).toBe('pep');
  const answered = { ...opened, fatca: { ...fatca, pep: 'YES' } };
  expect(papersIn('o', answered)).toEqual({});
});

test('an address for taxes abroad goes only with the answer that asks for it', () => {
  const filled = { ...fatca, taxIdentificationNumber: 'T1', address: '31, Marina Way' };
  expect(Object.keys(fatcaDataOf(filled))).toEqual(['pep', 'rpep', 'residentForTaxInIndia', 'relatedPerson']);
  expect(fatcaDataOf({ ...filled, residentForTaxInIndia: 'YES' })).toMatchObject({ taxIdentificationNumber: 'T1' });
});
