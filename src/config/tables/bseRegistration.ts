/*
 * Pairs the words an applicant chooses from with the codes that stand for them in a registration.
 * The codes are strings, because a number would lose the leading zero of '01'. A code means
 * something only within its own list: '01' is Business among the occupations and a Sikkim resident
 * among the exemptions. Each list names its properties differently, so whoever shows one must know
 * which property is the label and which the code.
 */
import { rows } from './table';

/**
 * The code tells occupations apart, the type does not: '02', '03' and '04' all have type 'S', so
 * no occupation can be found again from its type.
 */
export const bseOccupationTypes = [
  { occupationName: 'Business', occupationCode: '01', occupationType: 'B' },
  { occupationName: 'Services', occupationCode: '02', occupationType: 'S' },
  { occupationName: 'Professional', occupationCode: '03', occupationType: 'S' },
  { occupationName: 'Agriculture', occupationCode: '04', occupationType: 'S' },
  { occupationName: 'Retired', occupationCode: '05', occupationType: 'O' },
  { occupationName: 'House Wife', occupationCode: '06', occupationType: 'O' },
  { occupationName: 'Student', occupationCode: '07', occupationType: 'O' },
  { occupationName: 'Other', occupationCode: '08', occupationType: 'O' },
];

export const genderTypes = [
  { name: 'Male', code: 'M' },
  { name: 'Female', code: 'F' },
  { name: 'Other', code: 'O' },
];

/**
 * "Single" has to stay first, because the list below is cut from this one by position.
 */
export const mohWithSingleValues = rows(
  { mohName: 'Single', mohCode: 'SI' },
  { mohName: 'Joint', mohCode: 'JO' },
  { mohName: 'Anyone or Survivor', mohCode: 'AS' },
);
/**
 * Drops the first row and leaves 'JO' and 'AS', for accounts with more than one holder. A row put
 * before "Single" above would bring 'SI' in here.
 */
export const mohValues = mohWithSingleValues.slice(1);

export const KYCHolderOptions = rows(
  { holderType: 'KRA Compliant', holderCode: 'K' },
  { holderType: 'CKYC Compliant', holderCode: 'C' },
  { holderType: 'BIOMETRIC KYC', holderCode: 'B' },
  { holderType: 'Aadhaar EKYC PAN', holderCode: 'E' },
);

/** The tax status of an account that a guardian holds for a minor. */
export const minorTaxStatusCode = '02';

/**
 * The codes have gaps, so they cannot be worked out from a row's position.
 */
export const guardianRel = [
  { code: '06', relation: 'FATHER' },
  { code: '13', relation: 'MOTHER' },
  { code: '23', relation: 'COURT APPOINTED LEGAL GUARDIAN' },
];

/**
 * The codes are written out, so moving a row does not change what it stands for.
 */
export const exemptCategory = [
  { code: '01', category: 'SIKKIM Resident' },
  { code: '02', category: 'Transactions carried out on behalf of STATE GOVT' },
  { code: '03', category: 'Transactions carried out on behalf of CENTRAL GOVT' },
  { code: '04', category: 'COURT APPOINTED OFFICIALS' },
  { code: '05', category: 'UN Entity/Multilateral agency exempt from paying tax in India' },
  { code: '06', category: 'Official Liquidator' },
  { code: '07', category: 'Court Receiver' },
  { code: '08', category: 'Investment in Mutual Funds Upto Rs. 50,000/- p.a. including SIP' },
];

/** Whose e-mail address or mobile number an applicant gives. */
export const belongsToDeclarationFlag: Record<string, string> = {
  Self: 'SE',
  Spouse: 'SP',
  'Dependent Children': 'DC',
  'Dependent Siblings': 'DS',
  'Dependent Parents': 'DP',
  Guardian: 'GD',
  PMS: 'PM',
  Custodian: 'CD',
  POA: 'PO',
};

/**
 * The codes match those of `bseOccupationTypes`, but the labels do not all: '06' is "Housewife"
 * here and "House Wife" there, '08' "Others" and "Other". Compare the two lists by code.
 */
export const wealthSources = [
  { sourceCode: '01', sourceName: 'Business' },
  { sourceCode: '02', sourceName: 'Services' },
  { sourceCode: '03', sourceName: 'Professional' },
  { sourceCode: '04', sourceName: 'Agriculture' },
  { sourceCode: '05', sourceName: 'Retired' },
  { sourceCode: '06', sourceName: 'Housewife' },
  { sourceCode: '07', sourceName: 'Student' },
  { sourceCode: '08', sourceName: 'Others' },
];

/**
 * There are three answers, so a yes or no cannot hold them: 'R' marks a relative and would be
 * lost.
 */
export const politicallyExposedPersonTypes = rows(
  { exposedType: 'The investor is politically exposed person', exposedCode: 'Y' },
  { exposedType: 'The investor is not politically exposed person', exposedCode: 'N' },
  { exposedType: 'The investor is a relative of the politically exposed person', exposedCode: 'R' },
);

/**
 * These codes have one digit, '1' and not '01', unlike the numbered lists above.
 */
export const bseAddressTypes = rows(
  { addressName: 'Residential or Business', addressCode: '1' },
  { addressName: 'Residential', addressCode: '2' },
  { addressName: 'Business', addressCode: '3' },
  { addressName: 'Registered Office', addressCode: '4' },
  { addressName: 'Unspecified', addressCode: '5' },
);

/**
 * NRE and NRO accounts differ only in the second letter, 'NE' and 'NO', so a code has to be
 * compared whole.
 */
export const accountTypes = rows(
  { account: 'Saving', accountCode: 'SB' },
  { account: 'Current', accountCode: 'CB' },
  { account: 'NRE Account', accountCode: 'NE' },
  { account: 'NRO Account', accountCode: 'NO' },
);
