/**
 * Supplies the lists from which an investor's registration at an exchange is filled in: tax
 * statuses, relations, states, pincodes, bank branches and the terms. `rows` turns a small text
 * table into records, one for each line, by pairing the trimmed columns with the given names in
 * order. So '05 | Daughter' becomes value '05' and title 'Daughter'. A line needs as many columns
 * as there are names, for a missing one would be undefined despite the type.
 */
const rows = <const Name extends string>(names: readonly Name[], text: string) =>
  text
    .trim()
    .split('\n')
    .map((line) => {
      const values = line.split('|').map((value) => value.trim());
      return Object.fromEntries(names.map((name, index) => [name, values[index]])) as Record<Name, string>;
    });

/**
 * Codes stay text, since as numbers they would lose the leading zero of '01'.
 */
export const taxStatuses = rows(
  ['code', 'name'],
  `01 | INDIVIDUAL
   02 | ON BEHALF OF MINOR
   21 | NRI - REPATRIABLE (NRE)
   24 | NRI - NON REPATRIABLE (NRO)`,
);

/**
 * Listed in the order of the table, not by code, with 'Others' at the end.
 */
export const nomineeRelations = rows(
  ['value', 'title'],
  `22 | Spouse
   20 | Son
   05 | Daughter
   06 | Father
   13 | Mother
   01 | Brother
   19 | Sister
   24 | Others`,
);

/**
 * Father and Mother have the same codes as among the nominee relations, so a change has to be made
 * in both tables.
 */
export const guardianRelations = rows(
  ['value', 'title'],
  `06 | Father
   13 | Mother
   23 | Court appointed legal guardian`,
);

/** Indian states by the exchange's own codes. */
export const states: Record<string, string> = Object.fromEntries(
  `AN Andaman & Nicobar; AR Arunachal Pradesh; AP Andhra Pradesh; AS Assam; BH Bihar; CH Chandigarh; CG Chhattisgarh;
  GO GOA; GU Gujarat; HA Haryana; HP Himachal Pradesh; JM Jammu & Kashmir; JK Jharkhand; KA Karnataka; KE Kerala;
  MP Madhya Pradesh; MA Maharashtra; MN Manipur; ME Meghalaya; MI Mizoram; NA Nagaland; ND New Delhi; OR Orissa;
  PO Pondicherry; PU Punjab; RA Rajasthan; SI Sikkim; TG Telengana; TN Tamil Nadu; TR Tripura; UP Uttar Pradesh;
  UC Uttaranchal; WB West Bengal; DN Dadra and Nagar Haveli; DD Daman and Diu; LD Lakshadweep; OH Others`
    .split(/;\s+/)
    .map((state) => [state.slice(0, 2), state.slice(3)]),
);

/**
 * `state` is a key of `states` above, and a new line must use one that exists there: RA for
 * Rajasthan, not RJ. A city may have several pincodes.
 */
export const pincodes = rows(
  ['pincode', 'city', 'state'],
  `110001 | New Delhi | ND
   122001 | Gurugram | HA
   160017 | Chandigarh | CH
   226001 | Lucknow | UP
   302001 | Jaipur | RA
   380009 | Ahmedabad | GU
   390007 | Vadodara | GU
   400001 | Mumbai | MA
   400014 | Mumbai | MA
   400053 | Mumbai | MA
   403001 | Panaji | GO
   411004 | Pune | MA
   411038 | Pune | MA
   440010 | Nagpur | MA
   452001 | Indore | MP
   500034 | Hyderabad | TG
   530003 | Visakhapatnam | AP
   560001 | Bengaluru | KA
   560003 | Bengaluru | KA
   560025 | Bengaluru | KA
   560034 | Bengaluru | KA
   560076 | Bengaluru | KA
   570001 | Mysuru | KA
   575003 | Mangaluru | KA
   580020 | Hubballi | KA
   600017 | Chennai | TN
   641012 | Coimbatore | TN
   682016 | Kochi | KE
   700019 | Kolkata | WB
   751001 | Bhubaneswar | OR
   781001 | Guwahati | AS
   800001 | Patna | BH`,
);

/** Banks that do not exist, with their branches. */
export const branches = ['KNVB Konkan Navkar Bank', 'MDLB Mandara Bank', 'SHVB Sahyog Vikas Bank'].flatMap((bank) =>
  ['Malleshwaram, Bengaluru', 'Jayanagar, Bengaluru', 'Byculla, Mumbai', 'Kothrud, Pune', 'T Nagar, Chennai'].map(
    (place, index) => ({
      ifscCode: `${bank.slice(0, 4)}0${String(1042 + 17 * index).padStart(6, '0')}`,
      bank: `${bank.slice(5)}, ${place}`,
    }),
  ),
);

/**
 * The line breaks are HTML tags in varying case, with and without a slash, so whoever turns them
 * into plain text has to accept all these forms. `exchange` goes into the first sentence
 * unchanged.
 */
export const registrationTerms = (
  exchange: string,
) => `1. You ask us to open a client code at ${exchange} in your name.<BR/>
2. The exchange passes your orders on to the mutual funds. It gives no advice and promises no return.<br>
3. Money goes from the bank account that you have named straight to the fund, and comes back to that account alone.<br/>
4. Everybody who holds the investments with you has to agree to this registration.<BR>
5. You may close the client code at any time. Your investments stay yours.`;
