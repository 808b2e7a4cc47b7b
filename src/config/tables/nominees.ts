import { listOf, records } from './table';

export const nomineeIDTypes = records(
  ['name', 'code', 'placeholder'],
  'Pan: 1: PAN; Aadhaar: 2: Aadhar XXXXXXXX0000; Driving License: 3: Driving License',
);

export const nseNomineeIDTypes = [...nomineeIDTypes, { name: 'Passport', code: '4', placeholder: 'Passport' }];

export const nseNomineeRelation = listOf(`
  Father; Mother; Wife; Husband; Son; Daughter; Father-in-law; Mother-in-law; Son-in- law; Daughter-in-law;
  Aunt; Uncle; Niece; Nephew; Brother; Sister; Grand Father; Grand Mother; Others
`);
