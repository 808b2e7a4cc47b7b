/*
 * Builds the code lists that a form for NSE needs, each as an array of rows under the field names
 * of that list. Short lists are written as one string and cut into rows by table; countries,
 * states and banks are derived from data that other modules hold. The results are made once, when
 * the module loads, and shared by all who import them.
 */
import { countries } from './countries';
import { branches, states } from './exchange';

/** Rows of a table, written as "code Text of the code; …". */
const table = <const Code extends string, const Text extends string>(code: Code, text: Text, rows: string) =>
  rows.split(/;\s+/).map((row) => {
    // Only the first word is the code, so a code cannot hold a space while its text can: '02 On
    // behalf of minor' gives '02' and 'On behalf of minor'.
    const [first, ...others] = row.split(' ');
    // Computed keys lose their literal names in the type, and the cast brings them back, so that
    // callers can read tax_status_code by name.
    return { [code]: first, [text]: others.join(' ') } as Record<Code | Text, string>;
  });

/**
 * The flags hang on the wording and the codes above: a text that starts with 'NRI' makes 21 and 24
 * non-resident, and code 02, a minor, is the one without joint holders.
 */
const taxStatuses = table(
  'tax_status_code',
  'tax_status_desc',
  '01 Individual; 02 On behalf of minor; 21 NRI - Repatriable (NRE); 24 NRI - Non Repatriable (NRO)',
).map((status) => ({
  ...status,
  corporate_flag: 'N',
  nominee_flag: 'Y',
  resident_flag: status.tax_status_desc.startsWith('NRI') ? 'N' : 'Y',
  jointholders_flag: status.tax_status_code === '02' ? 'N' : 'Y',
}));

/**
 * The first four characters of an IFSC stand for the bank, so 'MLBR0000412' is filed under 'MLBR'.
 * Branches of one bank fall together in the map, where the last one supplies the name, cut at its
 * first comma.
 */
const banks = new Map(branches.map(({ ifscCode, bank }) => [ifscCode.slice(0, 4), bank.split(',')[0]]));

/** NSE's code tables, which have little in common with those of other exchanges. */
export const nseMaster = {
  HoldingNature: table('HOLD_NATURE', 'hold_nature_desc', 'SI Single; JO Joint; AS Anyone or Survivor'),
  tax: taxStatuses,
  occupation: table(
    'occupation_code',
    'occupation_desc',
    '1 Business; 2 Professional; 3 Retired; 4 Housewife; 5 Student; 7 Private Sector Service; 8 Others',
  ),
  country: countries.map(({ alpha3, name }) => ({ country_code: alpha3, country_name: name })),
  state: Object.entries(states).map(([state_code, state_name]) => ({ state_code, state_name })),
  RelationshipMaster: table(
    'code',
    'description',
    'SE Self; SP Spouse; DC Dependent Children; DS Dependent Siblings; DP Dependent Parents; GD Guardian',
  ),
  PANExemptCategory: table(
    'code',
    'description',
    '01 Sikkim resident; 02 Transactions by the government; 05 Micro SIP',
  ),
  addressType: table(
    'code',
    'description',
    '1 Residential or business; 2 Residential; 3 Business; 4 Registered office',
  ),
  bank: [...banks].map(([bank_code, bank_name]) => ({ bank_code, bank_name })),
  AccountType: table('acc_type', 'description', 'SB Savings; CA Current; NE NRE; NO NRO'),
  ApplicableIncome: table(
    'code',
    'description',
    '31 Below 1 Lac; 32 1-5 Lacs; 33 5-10 Lacs; 34 10-25 Lacs; 35 25 Lacs - 1 Crore; 36 Above 1 Crore',
  ),
  SourceWealth: table(
    'code',
    'Source_of_wealth',
    '01 Salary; 02 Business; 03 Gift; 04 Ancestral property; 05 Rental income; 06 Prize money; 08 Others',
  ),
  pep: table('code', 'description', 'N No; Y Yes; R Related to one'),
};
