import { codes } from './codes';

/** What the tax authorities ask of people and companies. */
export const tax = {
  occ_type: codes('B=Business | S=Service | O=Others'),
  wealth_source: codes(`
    1=Salary | 2=Business Income | 3=Gift | 4=Ancestral Property | 5=Rental Income | 6=Prize Money | 7=Royalty |
    8=Others
  `),
  income_slab: codes(`
    31=Below 1 Lakh | 32=> 1 <=5 Lacs | 33=>5 <=10 Lacs | 34=>10 <= 25 Lacs | 35=> 25 Lacs < = 1 Crore |
    36=Above 1 Crore
  `),
  politically_exposed: codes(`
    Y=the investor is politically exposed person | N=the investor is not politically exposed person |
    R=if the investor is a relative of the politically exposed person
  `),
  data_source: codes('P=Physical | E=Electronically'),
  exemption_code: codes(`
    A=An organization exempt from tax under section 501(a) or any individual retirement plan as defined in section 7701(a)(37) |
    B=The United States or any of its agencies or instrumentalities |
    C=A state, the District of Columbia, a possession of the United States, or any of their political subdivisions or instrumentalities |
    D=A corporation the stock of which is regularly traded on one or more established securities markets, as described in Reg. section 1.1472-1(c)(1)(i) |
    E=A corporation that is a member of the same expanded affiliated group as a corporation described in Reg. section 1.1472-1(c)(1)(i) |
    F=A dealer in securities, commodities, or derivative financial instruments (including notional principal contracts, futures, forwards, and options) that is registered as such under the laws of the United States or any state |
    G=A real estate investment trust |
    H=A regulated investment company as defined in section 851 or an entity registered at all times during the tax year under the Investment Company Act of 1940 |
    I=A common trust fund as defined in section 584(a) | J=A bank as defined in section 581 | K=A broker |
    L=A trust exempt from tax under section 664 or described in section 4947(a)(1) |
    M=A tax exempt trust under a section 403(b) plan or section 457(g) plan | N=Not Applicable
  `),
  corporate_service_sector: codes(`
    1=Foreign Exchange/Money Changer Services | 2=Gaming/Gambling/Lottery Services | 3=Money Laundering/Pawning |
    4=Not Applicable
  `),
  ffi_drnfe: codes('FFI=FFI | DRNFE=DRNFE'),
  is_giin_avail: codes('AF=Applied for | NR=Not required to apply for | NO=Not obtained - Non-participating FI'),
  nfe_category: codes(`
    L=Listed Entity | RL=Related to Listed Entity | A=Active NEFFE | P=Passive NEFFE |
    NA=Not Applicable for Non NFFE
  `),
  nature_of_relation: codes('SU=Subsidiary | CO=Controlled'),
  fatca_identifier_type: codes(`
    A=Passport | B=Election ID Card | C=PAN Card | D=ID Card | E=Driving License | G=UIDIA / Aadhar letter |
    H=NREGA Job Card | O=Others | X=Not categorized | T=TIN [Tax Payer Identification Number] |
    C1=Company Identification Number | G1=US GIIN | E1=Global Entity Identification Number
  `),
  ubo_category: codes('UBO=UBO | SMO=SMO'),
  ubo_type_code: codes(`
    C01=CP of legal person-ownership | C02=CP of legal person-other means |
    C03=CP of legal person-senior managing official | C04=CP of legal arrangement-trust-settlor |
    C05=CP of legal arrangement-trust-trustee | C06=CP of legal arrangement-trust-protector |
    C07=CP of legal arrangement-trust-beneficiary | C08=CP of legal arrangement-trust-other |
    C09=CP of legal arrangement-trust-other-settlor equivalent |
    C10=CP of legal arrangement-trust-other-trustee-equivalent |
    C11=CP of legal arrangement-trust-other-protector equivalent |
    C12=CP of legal arrangement-trust-other-beneficiary-equivalent |
    C13=CP of legal arrangement-trust-other-other-equivalent | C14=Unknown
  `),
  ubo_addr_type: codes(`
    1=Residential or Business | 2=Residential | 3=Business | 4=Registered Office | 5=Unspecified
  `),
};
