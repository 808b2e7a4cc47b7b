import {
  block,
  choice,
  date,
  fact,
  isEmpty,
  isShorterThan,
  ownView,
  text,
  tick,
  type Check,
  type FieldOf,
  type FormPageRules,
} from '@/components/form/page';
import { kycDocumentsList } from '@/config/tables/kyc';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';
import { capitalize } from '@/utils/text';
import { validateDOB } from '@/utils/validators';

import { noPicture, type Address, type ProofName } from './papers';

interface Proof {
  /** The provider reads a paper under one name and saves it under another. */
  savedAs: string;
  /** How many of its sides are photographed. */
  sides: 0 | 1 | 2;
  /** What this paper alone has: the provider's names with the form's. */
  own: Record<string, FieldOf<Address>>;
  born?: string;
}

const proofs: Record<ProofName, Proof> = {
  aadhaarDigiLocker: { savedAs: 'aadhaarDigiLocker', sides: 0, own: { uid: 'aadhaarNumber' } },
  aadhaar: { savedAs: 'aadhaar', sides: 2, own: { uid: 'aadhaarNumber' } },
  passport: {
    savedAs: 'passport',
    sides: 2,
    own: { passportNumber: 'passportNumber', issueDate: 'passportIssueDate', expiryDate: 'passportExpiryDate' },
    born: 'birthDate',
  },
  drivingLicence: {
    savedAs: 'drivingLicence',
    sides: 1,
    own: {
      number: 'drivingLicenceNumber',
      issueDate: 'drivingLicenceIssueDate',
      expiryDate: 'drivingLicenceExpiryDate',
    },
  },
  voterid: { savedAs: 'voterId', sides: 2, own: { epicNumber: 'epicNumber' } },
};

export const isDigiLocker = ({ documentType }: Address) => documentType === 'aadhaarDigiLocker';

export const sidesOf = ({ documentType }: Address) => proofs[documentType].sides;

/** The data object under which the provider keeps a proof of address. */
export function proofOf(form: Address): Record<string, string> {
  const { savedAs, own, born = 'dob' } = proofs[form.documentType];
  return {
    type: savedAs,
    name: form.name,
    ...Object.fromEntries(Object.entries(own).map(([name, field]) => [name, String(form[field])])),
    address: form.address,
    pincode: form.pincode,
    [born]: form.dob,
    city: form.city,
    state: form.state,
    district: form.district,
  };
}

const firstOf = (value: unknown) => (Array.isArray(value) ? value[0] : undefined);

/** What the provider has read from a paper, or got from DigiLocker, in the form's fields. */
export function readAddress(form: Address, result: Fields): Partial<Address> {
  const split = fieldsOf(result.splitAddress);
  const dob = textOf(result.dob);
  const pincode = isDigiLocker(form) ? textOf(split.pincode) || form.pincode : textOf(result.pincode);
  return {
    ...Object.fromEntries(
      Object.entries(proofs[form.documentType].own).map(([name, field]) => [field, textOf(result[name])]),
    ),
    name: textOf(result.name),
    address: textOf(result.address),
    dob: validateDOB(dob) ? '' : dob,
    city: textOf(firstOf(split.city)),
    district: textOf(firstOf(split.district)),
    // The state comes as a pair of its name and its code.
    state: capitalize(textOf(firstOf(firstOf(split.state)))),
    pincode,
  };
}

/** Another kind of paper has other pictures. What was typed stays. */
export const underProof = (): Partial<Address> => ({
  front: noPicture,
  back: noPicture,
  gotAadhaarDigiLockerDetails: false,
});

const isProof =
  (...types: string[]) =>
  ({ documentType }: Address) =>
    types.includes(documentType);

const dateHint = { hint: 'DD/MM/YYYY', keys: 'code' } as const;

/** What DigiLocker knows has to be fetched first; the fields of a paper can be filled by hand. */
export const isOpen = (form: Address) => !isDigiLocker(form) || form.gotAadhaarDigiLockerDetails;

const lastFour = 'Last 4 digit of Aadhaar Number';
const hint = '00000000----';

/** DigiLocker masks the number and keeps its length. Where it tells none, the investor gives the last four digits. */
const isNumberTold = ({ aadhaarNumber }: Address) => aadhaarNumber.length > 4;

const isNoNumber = (aadhaarNumber: string, form: Address) => !isNumberTold(form) && !/^\d{4}$/.test(aadhaarNumber);

const rows: FormPageRules<Address>['rows'] = block<Address>(isOpen, [
  text('name', 'Name'),
  ...block<Address>(isDigiLocker, [
    fact('Aadhaar Number', ['aadhaarNumber'], ({ aadhaarNumber }) => aadhaarNumber, { when: isNumberTold }),
    text('aadhaarNumber', lastFour, { hint, keys: 'code', longest: 4, when: (form) => !isNumberTold(form) }),
  ]),
  text('aadhaarNumber', lastFour, { hint, keys: 'code', when: isProof('aadhaar') }),
  ...block<Address>(isProof('passport'), [
    text('passportNumber', 'Passport Number'),
    text('passportIssueDate', 'Passport Issue Date', dateHint),
    text('passportExpiryDate', 'Passport Expiry Date', dateHint),
  ]),
  ...block<Address>(isProof('drivingLicence'), [
    text('drivingLicenceNumber', 'Driving Licence Number'),
    text('drivingLicenceIssueDate', 'Driving Licence Issue Date', dateHint),
    text('drivingLicenceExpiryDate', 'Driving Licence Expiry Date', dateHint),
  ]),
  text('epicNumber', 'Epic Number (Voter ID Number)', { when: isProof('voterid') }),
  text('address', 'Address'),
  text('city', 'City'),
  text('district', 'District'),
  text('state', 'State'),
  text('pincode', 'Pincode', { keys: 'code' }),
  date('dob', 'Date of Birth', { latest: 'adult' }),
]);

const missing = (field: FieldOf<Address>, what: string): Check<Address> => [
  field,
  isEmpty,
  `Please enter correct ${what}.`,
];

const noDate = (field: FieldOf<Address>, what: string): Check<Address> => [
  field,
  validateDOB,
  `Please enter correct ${what} in format DD/MM/YYYY`,
];

const checks: FormPageRules<Address>['checks'] = [
  ['name', isShorterThan(2), 'Name is too Short.'],
  missing('address', 'address'),
  missing('city', 'city'),
  missing('district', 'district'),
  missing('state', 'state'),
  missing('pincode', 'pincode'),
  ['dob', validateDOB, 'Please enter DOB in correct format DD/MM/YYYY'],
  ['aadhaarNumber', isNoNumber, 'Please enter correct Aadhaar Number.'],
  missing('passportNumber', 'Passport Number'),
  noDate('passportIssueDate', 'passport issue date'),
  noDate('passportExpiryDate', 'passport expiry date'),
  missing('drivingLicenceNumber', 'Driving Licence Number'),
  noDate('drivingLicenceIssueDate', 'Driving Licence issue date'),
  noDate('drivingLicenceExpiryDate', 'Driving Licence expiry date'),
  missing('epicNumber', 'Epic Number'),
];

const proof: FormPageRules<Address>['rows'] = [
  choice('Address Proof Type', { documentTitle: 'title', documentType: 'type' }, kycDocumentsList, {
    also: underProof,
  }),
  ownView('Consent', [], { when: (form) => !isOpen(form) }),
  ownView('FrontSide', ['documentType', 'front'], { when: (form) => sidesOf(form) > 0 }),
  ownView('BackSide', ['documentType', 'front', 'back'], { when: (form) => sidesOf(form) > 1 }),
];

/** Where the investor lives for good, … */
export const addressForm: FormPageRules<Address> = {
  rows: [
    ...proof,
    ...rows,
    tick('correspondanceSameAsAddress', 'Is correspondence address is same as this address', { when: isOpen }),
  ],
  checks,
};

/** … and where letters are to go. */
export const correspondanceForm: FormPageRules<Address> = {
  rows: [...proof, ...rows],
  checks,
};
