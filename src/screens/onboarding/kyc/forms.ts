import {
  block,
  choice,
  fact,
  isEmpty,
  isNoMobile,
  isShorterThan,
  text,
  title,
  type Check,
  type FieldOf,
  type FormPageRules,
} from '@/components/form/page';
import { countryNumberCodes } from '@/config/tables/callingCodes';
import { citizenshipCountries } from '@/config/tables/countries';
import { addressTypes, annualIncomeTypes, motherTitles, occupationTypes, spouseTitles } from '@/config/tables/kyc';
import { countryStates } from '@/config/tables/states';
import { getLoginData } from '@/session/sessionStore';
import { textOf } from '@/utils/fields';
import { validateEmail } from '@/utils/validators';

import type { Accepted, Fatca, Form, Papers } from './papers';

const named = (table: Readonly<Record<string, string>>) =>
  Object.entries(table).map(([name, code]) => ({ name, code }));

const countries = named(citizenshipCountries);
const addresses = named(addressTypes);

const buttons = { shown: 'name', look: 'buttons' } as const;

const isOther = ({ occupationCode }: Form) => occupationCode === occupationTypes.Others;

/** What the register wants to know of the investor beside the proofs. */
export const documentForm: FormPageRules<Form> = {
  rows: [
    title('Document Details'),
    choice('Gender', { gender: 'code' }, named({ Male: 'M', Female: 'F', Transgender: 'T' }), buttons),
    choice(
      'Marital Status',
      { maritalStatus: 'code' },
      named({ Married: 'MARRIED', Unmarried: 'UNMARRIED', Others: 'OTHERS' }),
      buttons,
    ),
    choice(
      "Nominee's Relationship with you",
      { nomineeRelationShip: 'code' },
      named({ Father: 'FATHER', Spouse: 'SPOUSE' }),
      buttons,
    ),
    text('fatherName', 'Father/Spouse Name', {
      hint: 'Name',
      before: choice('Father/Spouse Name', { fatherTitle: 'code' }, named(spouseTitles)),
    }),
    text('motherName', 'Mother Name', {
      hint: 'Name',
      before: choice('Mother Name', { motherTitle: 'code' }, named(motherTitles)),
    }),
    choice('Citizenship', { citizenshipCountry: 'name', citizenshipCountryCode: 'code' }, countries),
    text('email', 'Email', { keys: 'email' }),
    choice('Occupation Type', { occupationDescription: 'name', occupationCode: 'code' }, named(occupationTypes)),
    text('occupationOther', 'Other Occupation Detail', {
      hint: 'Other Occupation',
      longest: 50,
      note: '(Max 50 character limit)',
      when: isOther,
    }),
    text('mobileNumber', 'Mobile Number', {
      keys: 'phone',
      before: choice('Country Code', { countryCode: 'code' }, named(countryNumberCodes), { shown: 'name' }),
    }),
    choice(
      'Communication Address Type',
      { communicationAddressType: 'name', communicationAddressCode: 'code' },
      addresses,
    ),
    choice('Permanent Address Type', { permanentAddressType: 'name', permanentAddressCode: 'code' }, addresses),
    choice('Annual Income', { annualIncomeDescription: 'name', annualIncome: 'code' }, named(annualIncomeTypes)),
    text('placeOfBirth', 'Place of Birth'),
  ],
  checks: [
    ['fatherName', isShorterThan(2), 'Father Name is too short.'],
    ['motherName', isShorterThan(2), 'Mother name is too short.'],
    ['email', validateEmail, 'Please enter valid email address.'],
    ['mobileNumber', isNoMobile, 'Please enter 10 digit mobile number.'],
    ['occupationOther', isShorterThan(2), 'Please provide proper description of your Other Occupation.'],
  ],
};

/**
 * What earlier pages tell already stands where the investor has written nothing. A field that has just been emptied waits
 * for new letters.
 */
export function withKnown(
  form: Form,
  { accepted, personal }: Pick<Papers, 'accepted' | 'personal'>,
  inHand: readonly string[] = [],
): Form {
  const known: Partial<Form> = {
    fatherName: accepted.identity.fatherName,
    placeOfBirth: accepted.address.city,
    mobileNumber: personal.mobileNumber,
    email: personal.email,
  };
  const missing = Object.entries(known).filter(([field]) => !form[field as keyof Form] && !inHand.includes(field));
  return { ...form, ...Object.fromEntries(missing) };
}

/** The section as the provider keeps it. What a hidden field holds is sent as well. */
export function kycDataOf(form: Form, { identity, address }: Pick<Accepted, 'identity' | 'address'>) {
  const [, digits] = /^\+?(\d+)/.exec(form.countryCode) ?? [];
  return {
    gender: form.gender,
    maritalStatus: form.maritalStatus,
    nomineeRelationShip: form.nomineeRelationShip,
    fatherTitle: form.fatherTitle,
    panNumber: identity.panNumber || textOf(getLoginData().user_pan),
    motherTitle: form.motherTitle,
    residentialStatus: form.residentialStatus,
    occupationDescription: form.occupationDescription,
    occupationCode: form.occupationCode,
    occupationOther: form.occupationOther,
    kycAccountCode: form.kycAccountCode,
    kycAccountDescription: form.kycAccountDescription,
    communicationAddressCode: form.communicationAddressCode,
    communicationAddressType: form.communicationAddressType,
    permanentAddressCode: form.permanentAddressCode,
    permanentAddressType: form.permanentAddressType,
    citizenshipCountryCode: form.citizenshipCountryCode,
    citizenshipCountry: form.citizenshipCountry,
    applicationStatusCode: form.applicationStatusCode,
    applicationStatusDescription: form.applicationStatusDescription,
    mobileNumber: form.mobileNumber,
    countryCode: digits ? Number(digits) : null,
    emailId: form.email,
    fatherName: form.fatherName,
    motherName: form.motherName,
    placeOfBirth: form.placeOfBirth,
    annualIncome: form.annualIncome,
    maidenTitle: '',
    maidenName: '',
    aadhaarNumber: address.uid,
  };
}

const yesOrNo = named({ Yes: 'YES', No: 'NO' });

const isUnanswered = (field: FieldOf<Fatca>): Check<Fatca> => [field, isEmpty, 'Please select Yes or No.'];

const isAbroad = ({ residentForTaxInIndia }: Fatca) => residentForTaxInIndia === 'YES';

/** Whether the investor has a public office or pays tax in another country. */
export const fatcaForm: FormPageRules<Fatca> = {
  rows: [
    title('FATCA Declaration'),
    choice('I am politically exposed person (PEP)', { pep: 'code' }, yesOrNo, buttons),
    choice('I am related to a politically exposed person (RPEP)', { rpep: 'code' }, yesOrNo, buttons),
    choice(
      'Residence for Tax purposes in jurisdiction(s) outside india?',
      { residentForTaxInIndia: 'code' },
      yesOrNo,
      buttons,
    ),
    ...block<Fatca>(isAbroad, [
      choice(
        'Country of Jurisdiction of Residence',
        { countryJurisdictionResidence: 'name', countryCodeJurisdictionResidence: 'code' },
        countries,
      ),
      text('taxIdentificationNumber', 'Tax Identification Number (or equivalent number)', {
        hint: 'Tax Identification Number',
      }),
      text('placeOfBirth', 'Place/City of Birth'),
      choice('Country of Birth', { countryOfBirth: 'name', countryCodeOfBirth: 'code' }, countries),
      title('Your address for FATCA'),
      choice(
        'Fatca Address',
        { addressType: 'code' },
        named({ 'Same as correpondence address': 'correspondence', Other: 'others' }),
        buttons,
      ),
      text('address', 'Address'),
      text('addressCity', 'City / Town / Village'),
      text('addressDistrict', 'District'),
      choice('State / UT', { addressState: 'name', addressStateCode: 'code' }, named(countryStates)),
      fact('Country of Jurisdiction', ['addressCountry'], ({ addressCountry }) => addressCountry),
      text('addressPincode', 'Postal / ZIP Code', { keys: 'digits' }),
    ]),
  ],
  checks: [
    isUnanswered('pep'),
    isUnanswered('rpep'),
    isUnanswered('residentForTaxInIndia'),
    ['taxIdentificationNumber', isEmpty, 'Enter correct Tax Identification Number.'],
    ['placeOfBirth', isShorterThan(2), 'Enter your Place Of Birth.'],
    ['address', isEmpty, 'Please enter correct address.'],
    ['addressCity', isEmpty, 'Please enter correct city.'],
    ['addressDistrict', isEmpty, 'Please enter correct district.'],
    ['addressState', isEmpty, 'Please select a state.'],
    ['addressPincode', isEmpty, 'Please enter correct pincode.'],
  ],
};

/** Who pays tax in India alone answers three questions, whatever the rest of the page may hold. */
export const fatcaDataOf = (form: Fatca) => ({
  pep: form.pep,
  rpep: form.rpep,
  residentForTaxInIndia: form.residentForTaxInIndia,
  relatedPerson: 'NO',
  ...(isAbroad(form) && {
    countryCodeJurisdictionResidence: form.countryCodeJurisdictionResidence,
    countryJurisdictionResidence: form.countryJurisdictionResidence,
    countryCodeOfBirth: form.countryCodeOfBirth,
    countryOfBirth: form.countryOfBirth,
    taxIdentificationNumber: form.taxIdentificationNumber,
    placeOfBirth: form.placeOfBirth,
    addressType: form.addressType,
    address: form.address,
    addressCity: form.addressCity,
    addressDistrict: form.addressDistrict,
    addressStateCode: form.addressStateCode,
    addressState: form.addressState,
    addressCountryCode: form.addressCountryCode,
    addressCountry: form.addressCountry,
    addressPincode: form.addressPincode,
  }),
});
