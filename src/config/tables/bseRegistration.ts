import { nameMap, records } from './table';

export const bseOccupationTypes = records(
  ['occupationName', 'occupationCode', 'occupationType'],
  `Business: 01: B; Services: 02: S; Professional: 03: S; Agriculture: 04: S;
  Retired: 05: O; House Wife: 06: O; Student: 07: O; Other: 08: O`,
);

export const genderTypes = records(['name', 'code'], 'Male: M; Female: F; Other: O');

export const mohWithSingleValues = records(['mohName', 'mohCode'], 'Single: SI; Joint: JO; Anyone or Survivor: AS');
export const mohValues = mohWithSingleValues.slice(1);

export const KYCHolderOptions = records(
  ['holderType', 'holderCode'],
  'KRA Compliant: K; CKYC Compliant: C; BIOMETRIC KYC: B; Aadhaar EKYC PAN: E',
);

/** The tax status of an account that a guardian holds for a minor. */
export const minorTaxStatusCode = '02';

export const guardianRel = records(['code', 'relation'], '06: FATHER; 13: MOTHER; 23: COURT APPOINTED LEGAL GUARDIAN');

export const exemptCategory = records(
  ['code', 'category'],
  `01: SIKKIM Resident;
  02: Transactions carried out on behalf of STATE GOVT;
  03: Transactions carried out on behalf of CENTRAL GOVT;
  04: COURT APPOINTED OFFICIALS;
  05: UN Entity/Multilateral agency exempt from paying tax in India;
  06: Official Liquidator;
  07: Court Receiver;
  08: Investment in Mutual Funds Upto Rs. 50,000/- p.a. including SIP`,
);

/** Whose e-mail address or mobile number an applicant gives. */
export const belongsToDeclarationFlag = nameMap(`
  Self: SE; Spouse: SP; Dependent Children: DC; Dependent Siblings: DS; Dependent Parents: DP;
  Guardian: GD; PMS: PM; Custodian: CD; POA: PO
`);

export const wealthSources = records(
  ['sourceCode', 'sourceName'],
  `01: Business; 02: Services; 03: Professional; 04: Agriculture;
  05: Retired; 06: Housewife; 07: Student; 08: Others`,
);

export const politicallyExposedPersonTypes = records(
  ['exposedType', 'exposedCode'],
  `The investor is politically exposed person: Y;
  The investor is not politically exposed person: N;
  The investor is a relative of the politically exposed person: R`,
);

export const bseAddressTypes = records(
  ['addressName', 'addressCode'],
  'Residential or Business: 1; Residential: 2; Business: 3; Registered Office: 4; Unspecified: 5',
);

export const accountTypes = records(
  ['account', 'accountCode'],
  'Saving: SB; Current: CB; NRE Account: NE; NRO Account: NO',
);
