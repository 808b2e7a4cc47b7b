import { codes } from './codes';

/** The lists of whoever invests, and of the accounts. */
export const people = {
  holding_nature: codes('SI=Single | JO=Joint | AS=Anyone or Survivor'),
  investor_type: codes('Individual=Individual | Non-Individual=Non-Individual'),
  gender: codes('M=Male | F=Female | O=Other'),
  whose_contact_number: codes(`
    SE=Self | SP=Spouse | DC=Dependent Children | DS=Dependent Siblings | DP=Dependent Parents | GD=Guardian |
    PM=PMS | CD=Custodian | PO=POA |
    NA=Not Applicable (This can only be passed for non-individual Tax Status types)
  `),
  whose_email_address: codes(`
    SE=Self | SP=Spouse | DC=Dependent Children | DS=Dependent Siblings | DP=Dependent Parents | GD=Guardian |
    PM=PMS | CD=Custodian | PO=POA |
    NA=Not Applicable (This can only be passed for non-individual Tax Status types)
  `),
  occ_code: codes(`
    01=Business | 02=Service | 03=Professional | 04=Agriculturist | 05=Retired | 06=Housewife | 07=Student |
    08=Others | 09=Doctor | 41=Private Sector Service | 42=Public Sector Service | 43=Forex Dealer |
    44=Government Service | 99=Unknown / Not Applicable
  `),
  pan_exempt_category: codes(`
    01=Sikkim Resident | 02=Transactions carried out on behalf of STATE GOVT |
    03=Transactions carried out on behalf of CENTRAL GOVT | 04=COURT APPOINTED OFFICIALS |
    05=UN Entity/Multilateral agency exempt from paying tax in India | 06=Official Liquidator |
    07=Court Receiver | 08=Investment in Mutual Funds Up to Rs. 50,000/- p.a. including SIP
  `),
  kyc_type: codes('K=KRA Compliant | C=CKYC Compliant | B=BIOMETRIC KYC | E=Aadhaar EKYC PAN'),
  holder_rank: codes('1=First/Primary Holder | 2=Second Holder | 3=Third Holder | -1=Guardian'),
  auth_mode: codes('M=Mobile | E=Email | B=Both'),
  contact_type: codes('RE=Residential | OF=Office | PR=Primary | OT=Other'),
  rdmp_idcw_pay_mode: codes(`
    01=Cheque | 02=Direct Credit | 03=Electronic Clearing Service | 04=National Electronic Fund Transfer |
    05=Real-Time Gross Settlement
  `),
  nomination_auth_mode: codes('W=Wet Signature | E=Aadhaar ESign | O=OTP Authentication'),
  comm_mode: codes('P=Physical | M=Mobile | E=Email'),
  onboarding: codes('Z=Paperless | P=Paper(physical)'),
  bank_acc_type: codes('SB=Savings account | CB=Current account | NE=NRE account | NO=NRO account'),
  account_owner: codes('SELF=Self | GUARDIAN=Guardian'),
  depository_code: codes('NSDL=NSDL | CDSL=CDSL'),
  depository_code_order_sxp_mandate: codes('N=NSDL | C=CDSL'),
  nomination_relation: codes(`
    1=Aunt | 2=Brother | 3=Daughter | 4=Daughter In Law | 5=Father | 6=Father In Law | 7=Grand Daughter |
    8=Grand Son | 9=Grand Father | 10=Grand Mother | 11=Husband | 12=Mother | 13=Mother In Law | 14=Nephew |
    15=Niece | 16=Friend | 17=Sister | 18=Son | 19=Son In Law | 20=Uncle | 21=Wife | 22=Others
  `),
};
