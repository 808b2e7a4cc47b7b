import { nameMap } from './table';

/** Indian states to the codes of the KYC address. */
export const countryStates = nameMap(`
  Andaman & Nicobar: AN; Andhra Pradesh: AP; Arunachal Pradesh: AR; Assam: AS; Bihar: BR; Chandigarh: CH;
  Chattisgarh: CG; Dadra and Nagar Haveli: DN; Daman & Diu: DD; Delhi: DL; Goa: GA; Gujarat: GJ; Haryana: HR;
  Himachal Pradesh: HP; Jammu & Kashmir: JK; Jharkhand: JH; Karnataka: KA; Kerala: KL; Lakshadweep: LD;
  Madhya Pradesh: MP; Maharashtra: MH; Manipur: MN; Meghalaya: ML; Mizoram: MZ; Nagaland: NL; Odisha: OR;
  Pondicherry: PY; Punjab: PB; Rajasthan: RJ; Sikkim: SK; Tamil Nadu: TN; Telangana: TS; Tripura: TR;
  Uttar Pradesh: UP; Uttarakhand: UA; West Bengal: WB; Other: XX
`);

/** Indian states to BSE's codes; names and codes differ from the KYC's. */
export const countryBSEStates = nameMap(`
  Andaman & Nicobar: AN; Arunachal Pradesh: AR; Andhra Pradesh: AP; Assam: AS; Bihar: BH; Chandigarh: CH;
  Chhattisgarh: CG; GOA: GO; Gujarat: GU; Haryana: HA; Himachal Pradesh: HP; Jammu & Kashmir: JM; Jharkhand: JK;
  Karnataka: KA; Kerala: KE; Madhya Pradesh: MP; Maharashtra: MA; Manipur: MN; Meghalaya: ME; Mizoram: MI;
  Nagaland: NA; New Delhi: ND; Orissa: OR; Pondicherry: PO; Punjab: PU; Rajasthan: RA; Sikkim: SI; Telengana: TG;
  Tamil Nadu: TN; Tripura: TR; Uttar Pradesh: UP; Uttaranchal: UC; West Bengal: WB; Dadra and Nagar Haveli: DN;
  Daman and Diu: DD; Lakshadweep: LD; Others: OH
`);
