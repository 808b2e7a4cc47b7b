/**
 * Choices for a nominee's identity document and relation to the investor.
 */
export const nomineeIDTypes = [
  { name: 'Pan', code: '1', placeholder: 'PAN' },
  { name: 'Aadhaar', code: '2', placeholder: 'Aadhar XXXXXXXX0000' },
  { name: 'Driving License', code: '3', placeholder: 'Driving License' },
];

/**
 * Spreading copies the array but not its rows, so the first three objects are shared with
 * `nomineeIDTypes`; changing one changes both lists.
 */
export const nseNomineeIDTypes = [...nomineeIDTypes, { name: 'Passport', code: '4', placeholder: 'Passport' }];

export const nseNomineeRelation = [
  'Father',
  'Mother',
  'Wife',
  'Husband',
  'Son',
  'Daughter',
  'Father-in-law',
  'Mother-in-law',
  'Son-in- law',
  'Daughter-in-law',
  'Aunt',
  'Uncle',
  'Niece',
  'Nephew',
  'Brother',
  'Sister',
  'Grand Father',
  'Grand Mother',
  'Others',
];
