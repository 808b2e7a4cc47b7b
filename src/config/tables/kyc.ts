/*
 * Choices for the KYC forms: labels mapped to codes, titles of persons, and the documents with
 * their titles and types. The lists on offer are put together from these constants, so a title or
 * type is spelled in one place.
 */
import { ownNames, rows } from './table';

/**
 * Codes are strings because a number would lose the leading zero. They can't be derived from the
 * position: after "08" comes "10", and `Others` has "99".
 */
export const occupationTypes: Record<string, string> = {
  'Private Sector': '01',
  'Public Sector': '02',
  Business: '03',
  Professional: '04',
  Agriculturist: '05',
  Retired: '06',
  Housewife: '07',
  Student: '08',
  'Government Sector': '10',
  Others: '99',
};

export const addressTypes: Record<string, string> = {
  'Residential/Business': '01',
  Residential: '02',
  Business: '03',
  'Registered office': '04',
  Unspecified: '05',
};

export const annualIncomeTypes: Record<string, string> = {
  'Below 1 Lac': '31',
  '1-5 Lacs': '32',
  '5-10 Lacs': '33',
  '10-25 Lacs': '34',
  '25 Lacs-1 crore': '35',
  '1 crore': '36',
};

export const spouseTitles = ownNames('Mr.', 'Mrs.');
export const motherTitles = ownNames('Mrs.', 'Ms.', 'Mx.');

export const kycDocumentsTitle = {
  PAN_CARD: 'PAN Card',
  AADHAAR_CARD: 'Aadhaar Card',
  PASSPORT: 'Passport',
  DRIVING_LICENCE: 'Driving Licence',
  VOTER_ID: 'Voter Id',
  Aadhaar_DigiLocker: 'Aadhaar DigiLocker',
} as const;

export const kycDocumentsType = ownNames(
  'individualPan',
  'aadhaar',
  'passport',
  'drivingLicence',
  'voterid',
  'aadhaarDigiLocker',
  'panDigiLocker',
);

/** The proofs of address on offer. */
export const kycDocumentsList = rows({
  title: kycDocumentsTitle.Aadhaar_DigiLocker,
  type: kycDocumentsType.aadhaarDigiLocker,
});
