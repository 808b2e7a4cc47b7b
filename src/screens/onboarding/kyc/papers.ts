import {
  addressTypes,
  annualIncomeTypes,
  kycDocumentsList,
  kycDocumentsTitle,
  type kycDocumentsType,
} from '@/config/tables/kyc';
import { getLoginData } from '@/session/sessionStore';
import { videoKYCMenu } from '@/shared/onboarding/steps';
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

/** The papers that prove an address. */
export type ProofName = Exclude<keyof typeof kycDocumentsType, 'individualPan' | 'panDigiLocker'>;

const blankAddress = {
  documentTitle: kycDocumentsList[0].title as string,
  documentType: kycDocumentsList[0].type as ProofName,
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

/** Nothing is chosen where the questions were answered on another phone: a "No" would pass for the answer given there. */
const unanswered = { pep: '', rpep: '', residentForTaxInIndia: '' };

export const fatcaPage = videoKYCMenu.indexOf('Fatca');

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

/** `saved` is the page up to which the investor has come, here or on another phone. */
export const blankPapers = (saved = 0) => ({
  personal: blankPersonal(),
  identity: blankIdentity,
  address: blankAddress,
  correspondance: blankAddress,
  form: blankForm(),
  fatca: saved > fatcaPage ? { ...blankFatca, ...unanswered } : blankFatca,
  signature: noPicture,
  photo: noPicture,
  accepted: nothingAccepted,
});

export type Papers = ReturnType<typeof blankPapers>;

export const picturesOf = ({ identity, address, correspondance, signature, photo }: Papers) => [
  identity.card,
  address.front,
  address.back,
  correspondance.front,
  correspondance.back,
  signature,
  photo,
];

/**
 * What of the papers counts in this onboarding. What was accepted under another one is worth nothing, and where this
 * phone knows nothing of it the questions for taxes may have been answered elsewhere, whichever page comes next.
 */
export const papersIn = (onboarding: string, { accepted, fatca }: Papers): Partial<Papers> =>
  onboarding && accepted.onboarding !== onboarding
    ? { accepted: { ...nothingAccepted, onboarding }, fatca: { ...fatca, ...unanswered } }
    : {};

/** Pictures and what hangs on them have to be given anew. */
export const passing = [
  'captcha',
  'card',
  'front',
  'back',
  'documentTitle',
  'documentType',
  'gotAadhaarDigiLockerDetails',
];
