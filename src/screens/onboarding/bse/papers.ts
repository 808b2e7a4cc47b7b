import {
  KYCHolderOptions,
  accountTypes,
  bseAddressTypes,
  politicallyExposedPersonTypes,
} from '@/config/tables/bseRegistration';
import { getLoginData } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { dayOf, getFormattedDateForKYC } from '@/utils/dates';
import { textOf } from '@/utils/fields';
import { arrangeName } from '@/utils/text';

export const blankGuardian = {
  client_guardian_fname: '',
  client_guardian_mname: '',
  client_guardian_lname: '',
  client_guardian_dob: '',
  clientGuardianRel: '',
  guardian_rel: '',
};

export const blankExemption = {
  guardian_pan_exempt: '',
  clientGuardianPan: '',
  guardianPanExemptCategory: '',
  guardianPanExemptCategoryCode: '',
  guardianKraRefno: '',
};

export const blankNominee = {
  nomineeRelation: '',
  nomineePercent: 100,
  nomineeMinorFlag: 'N',
  nomineeDOB: '',
  nomineeGuardian: '',
  nominee1_id_type: '',
  nominee1_id_number: '',
  isNomineeSameAsApplicant: false,
  nominee1_email: '',
  nominee1_mobile: '',
  nominee1_address1: '',
  nominee1_city: '',
  nominee1_pincode: '',
  nominee1_country: '',
};

export const blankForeignAddress = {
  foreignAddress: '',
  foreignCity: '',
  foreignPincode: '',
  foreignState: '',
  foreignCountry: '',
  foreignCountryCode: '',
};

/** The name under which the investor has signed in. */
export function ownName() {
  const { firstName, middleName, lastName } = arrangeName(getLoginData().name);
  return {
    primaryHolderFirstName: firstName,
    primaryHolderMiddleName: middleName,
    primaryHolderLastName: lastName,
    /** The tax register's name is not for the investor to change. */
    isNameFetchedByPAN: false,
  };
}

export const india = { countryName: 'India', countryCode: '101' };

function blankUser() {
  const { user_pan, user_dob, user_email, user_mobile } = getLoginData();
  const born = dayOf(user_dob);
  return {
    ...ownName(),
    panNumber: textOf(user_pan),
    taxStatusName: 'INDIVIDUAL',
    taxStatusCode: '01',
    applicantKYCType: KYCHolderOptions[0].holderType,
    applicantKYCCode: KYCHolderOptions[0].holderCode,
    applicantCKYCNumber: '',
    dob: born ? getFormattedDateForKYC(born) : '',
    gender: '',
    genderCode: '',
    occupationName: '',
    occupationCode: '',
    occupationType: '',
    ...blankGuardian,
    ...blankExemption,
    guardianKycType: '',
    guardianKyc: '',
    guardianCKyc: '',
    email: textOf(user_email),
    emailBelongsFlag: 'Self',
    mobileNumber: textOf(user_mobile),
    mobileBelongsFlag: 'Self',
    mohName: '',
    mohCode: '',
    address: '',
    city: '',
    pincode: '',
    stateName: '',
    stateCode: '',
    ...india,
    nomineeName: '',
    ...blankNominee,
    nominee_soa: 'Y',
    isNRI: false,
    ...blankForeignAddress,
  };
}

export type User = ReturnType<typeof blankUser>;

export type Place = 'second' | 'third';

/** A joint holder's fields, by the names that they have for this holder. */
export const holderFields = (place: Place) =>
  ({
    firstName: `${place}HolderFirstName`,
    middleName: `${place}HolderMiddleName`,
    lastName: `${place}HolderLastName`,
    email: `${place}ApplicantEmail`,
    emailOwner: `${place}ApplicantEmailBelongsTo`,
    mobile: `${place}ApplicantMobile`,
    mobileOwner: `${place}ApplicantMobileBelongsTo`,
    pan: place === 'second' ? 'panNumber2' : 'panNumber3',
    kycType: `${place}ApplicantKYCType`,
    kycCode: `${place}ApplicantKYCCode`,
    ckycNumber: `${place}ApplicantCKYCNumber`,
    dob: `${place}ApplicantDOB`,
    signature: place === 'second' ? 'imgSignature2' : 'imgSignature3',
  }) as const;

type HolderField = ReturnType<typeof holderFields>[keyof ReturnType<typeof holderFields>];

export type Holders = Record<HolderField, string> & { addthirdUser: boolean };

/** An e-mail address and a mobile number are mostly a person's own. */
export function blankHolder(place: Place, owner = 'Self') {
  const fields = holderFields(place);
  const blank = Object.fromEntries(Object.values(fields).map((field) => [field, '']));
  return { ...blank, [fields.emailOwner]: owner, [fields.mobileOwner]: owner } as Record<HolderField, string>;
}

const blankHolders = (): Holders => ({ ...blankHolder('second'), ...blankHolder('third', ''), addthirdUser: false });

const blankFatca = {
  birthPlace: '',
  birthCountryName: 'India',
  birthCountryCode: 'IN',
  wealthSourceName: '',
  wealthSourceCode: '',
  politicallyExposedName: politicallyExposedPersonTypes[1].exposedType as string,
  politicallyExposedCode: politicallyExposedPersonTypes[1].exposedCode as string,
  addressTypeName: bseAddressTypes[1].addressName as string,
  addressTypeCode: bseAddressTypes[1].addressCode as string,
  residenceCountryName: 'India',
  residenceCountryCode: 'IN',
  incomeSlabName: '',
  incomeSlabCode: '',
};

export type Fatca = typeof blankFatca;

const blankBank = {
  accountNumber1: '',
  accountTypeName1: accountTypes[0].account as string,
  accountTypeCode1: accountTypes[0].accountCode as string,
  ifscCode1: '',
};

export type Bank = typeof blankBank;

/** What this phone last knew of the platform's record, and where the investor is. */
const nothingKnown = {
  /** Each page as a text; several, as long as nobody can say which of them is there. */
  user: '',
  holders: '',
  fatca: '',
  bank: '',
  /** The step that was finished last, on whichever phone; empty before the record was first seen. */
  step: '',
  /** What the platform still holds was discarded. */
  isRestarted: false,
  /** The page that is open. */
  page: 0,
};

/** What the registration starts with: the investor's own account, and what most people choose. */
export const blankPapers = () => ({
  user: blankUser(),
  holders: blankHolders(),
  fatca: blankFatca,
  bank: blankBank,
  known: nothingKnown,
});

export type Papers = ReturnType<typeof blankPapers>;

/** Under these names the pages are kept, on the phone and at the platform. */
export const stepKeys = {
  user: 'userDetailsData',
  holders: 'seconduserDetailsData',
  fatca: 'fatcaDetailsData',
  bank: 'bankDetailsData',
} as const;

export const pageKeys = { ...stepKeys, known: keys.bseRegistrationStepCompleted } satisfies Record<
  keyof Papers,
  string
>;
