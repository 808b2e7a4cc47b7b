import { addressTypes, annualIncomeTypes, kycDocumentsList, kycDocumentsTitle } from '@/config/tables/kyc';
import { getLoginData } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { textOf } from '@/utils/fields';

/**
 * A picture of a paper with what has become of it. A new picture is a new object, so nothing that was read from the
 * former one can stand under it.
 */
export const noPicture = { uri: '', type: '', directURL: '', isRead: false };

export type Paper = typeof noPicture;

const blankPersonal = () => {
  const { name, user_mobile, user_email } = getLoginData();
  return { name: textOf(name), mobileNumber: textOf(user_mobile), email: textOf(user_email), city: '', captcha: '' };
};

const blankIdentity = {
  documentType: kycDocumentsTitle.PAN_CARD as string,
  card: noPicture,
  name: '',
  fatherName: '',
  panNumber: '',
  dob: '',
};

const blankAddress = {
  documentTitle: kycDocumentsList[0].title as string,
  documentType: kycDocumentsList[0].type as string,
  front: noPicture,
  back: noPicture,
  gotAadhaarDigiLockerDetails: false,
  name: '',
  aadhaarNumber: '',
  passportNumber: '',
  passportIssueDate: '',
  passportExpiryDate: '',
  drivingLicenceNumber: '',
  drivingLicenceIssueDate: '',
  drivingLicenceExpiryDate: '',
  epicNumber: '',
  address: '',
  city: '',
  district: '',
  state: '',
  pincode: '',
  dob: '',
  correspondanceSameAsAddress: true,
};

const blankForm = () => ({
  gender: '',
  maritalStatus: '',
  nomineeRelationShip: '',
  fatherTitle: 'Mr.',
  fatherName: '',
  motherTitle: 'Mrs.',
  motherName: '',
  residentialStatus: 'Resident Individual',
  applicationStatusCode: 'R',
  applicationStatusDescription: 'Resident Indian',
  citizenshipCountry: 'India',
  citizenshipCountryCode: '101',
  occupationCode: '01',
  occupationDescription: 'Private Sector Service',
  occupationOther: '',
  countryCode: '91',
  mobileNumber: textOf(getLoginData().user_mobile),
  communicationAddressCode: addressTypes['Residential/Business'],
  communicationAddressType: 'Residential/Business',
  permanentAddressCode: addressTypes.Residential,
  permanentAddressType: 'Residential',
  annualIncomeDescription: 'Below 1 Lac',
  annualIncome: annualIncomeTypes['Below 1 Lac'],
  kycAccountCode: '01',
  kycAccountDescription: 'New',
  email: textOf(getLoginData().user_email),
  placeOfBirth: '',
});

const blankFatca = {
  pep: 'NO',
  rpep: 'NO',
  residentForTaxInIndia: 'NO',
  countryJurisdictionResidence: 'India',
  countryCodeJurisdictionResidence: '101',
  taxIdentificationNumber: '',
  placeOfBirth: '',
  countryOfBirth: 'India',
  countryCodeOfBirth: '101',
  addressType: 'others',
  address: '',
  addressCity: '',
  addressDistrict: '',
  addressState: '',
  addressStateCode: '',
  addressCountry: 'India',
  addressCountryCode: '101',
  addressPincode: '',
};

/** What the provider has accepted and the final record is made of. It counts for one onboarding only. */
export const nothingAccepted = {
  onboarding: '',
  identity: { name: '', fatherName: '', panNumber: '', dob: '', directURL: '' },
  address: { address: '', city: '', pincode: '', state: '', uid: '' },
  hasOwnCorrespondance: false,
  /** The whole section, as a text. */
  kycData: '',
  signatureImageUrl: '',
};

export type Personal = ReturnType<typeof blankPersonal>;
export type Identity = typeof blankIdentity;
export type Address = typeof blankAddress;
export type Form = ReturnType<typeof blankForm>;
export type Fatca = typeof blankFatca;
export type Accepted = typeof nothingAccepted;

export const blankPapers = () => ({
  personal: blankPersonal(),
  identity: blankIdentity,
  address: blankAddress,
  correspondance: blankAddress,
  form: blankForm(),
  fatca: blankFatca,
  signature: noPicture,
  photo: noPicture,
  accepted: nothingAccepted,
});

export type Papers = ReturnType<typeof blankPapers>;

/** Where the pages are kept on the phone. The others live as long as the wizard is open. */
export const pageKeys = {
  personal: keys.personalInformationData,
  identity: keys.identityInformationData,
  address: keys.addressInformationData,
  correspondance: keys.correspondanceInformationData,
  form: keys.formInformationData,
  accepted: keys.acceptedKYCData,
} satisfies Partial<Record<keyof Papers, string>>;

/** Pictures and what hangs on them have to be given anew. */
export const passing = [
  'captcha',
  'card',
  'front',
  'back',
  'documentTitle',
  'documentType',
  'gotAadhaarDigiLockerDetails',
  'correspondanceSameAsAddress',
];
