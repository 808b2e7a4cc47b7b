import { faultOf, seen, type FormPageRules } from '@/components/form/page';
import { belongsToDeclarationFlag as ownerCodes } from '@/config/tables/bseRegistration';

import { isJoint, isMinor } from './applicant';
import { holdersForm } from './holdersForm';
import { bankForm, fatcaForm } from './moneyForms';
import { holderFields, type Bank, type Fatca, type Holders, type Papers, type User } from './papers';
import { userForm } from './userForm';

type Fields = Record<string, string | number>;

/** In the exchange's order, with what later pages fill and what nobody does. */
const others = `second_applicant_first_name second_applicant_middle_name second_applicant_last_name pan_no_2
  secondary_holder_kyc secondary_holder_ckyc_number second_holder_dob img_signature_2 third_applicant_first_name
  third_applicant_middle_name third_applicant_last_name pan_no_3 third_holder_kyc third_holder_ckyc_number
  third_holder_dob img_signature_3 client_gardian client_type depository_name cdsl_ben_ac_no nsdl_dp_no nsdl_ben_ac_no
  acc_type_1 acc_no_1 micr_no_1 neft_ifsc_code_1 client_cheque_name residence_phone residence_fax office_phone
  office_fax communication_mode DivPayMode mapin_no img_signature img_cancel_cheque account_type_name PO_BIR_INC
  ADDR_TYPE CO_BIR_INC TAX_RES1 SRCE_WEALT INC_SLAB PEP_FLAG`.split(/\s+/);

const ofUser = (user: User): Fields => ({
  pan_number: isMinor(user) ? user.clientGuardianPan : user.panNumber,
  pan_no_1: isMinor(user) ? user.clientGuardianPan : user.panNumber,
  bse_holding: user.mohCode,
  mode_of_holding_name: user.mohName,
  tax_status_name: user.taxStatusName,
  tax_status: user.taxStatusCode,
  occupation: user.occupationCode,
  occupation_name: user.occupationName,
  OCC_TYPE: user.occupationType,
  primary_holder_first_name: user.primaryHolderFirstName,
  primary_holder_middle_name: user.primaryHolderMiddleName,
  primary_holder_last_name: user.primaryHolderLastName,
  primary_holder_kyc: user.applicantKYCCode,
  primary_holder_ckyc_number: user.applicantCKYCNumber,
  dob: user.dob,
  gender: user.genderCode,
  e_mail: user.email,
  email_dec_flag: ownerCodes[user.emailBelongsFlag] ?? '',
  mobile: user.mobileNumber,
  mobile_dec_flag: ownerCodes[user.mobileBelongsFlag] ?? '',
  address_1: user.address,
  address_2: '',
  address_3: '',
  city: user.city,
  state: user.stateCode,
  state_name: user.stateName,
  pin_code: user.pincode,
  nominee_name: user.nomineeName,
  nominee_relation: user.nomineeRelation,
  nominee_percent: user.nomineeName ? user.nomineePercent : 0,
  nominee_minor_flag: user.nomineeMinorFlag,
  nominee_dob: user.nomineeDOB,
  nominee_gardian: user.nomineeGuardian,
  nominee_soa: user.nomineeName && user.nominee_soa,
  nominee1_id_type: user.nominee1_id_type,
  nominee1_id_number: user.nominee1_id_number,
  nominee1_email: user.nominee1_email,
  nominee1_mobile: user.nominee1_mobile,
  nominee1_address1: user.nominee1_address1,
  nominee1_address2: '',
  nominee1_address3: '',
  nominee1_city: user.nominee1_city,
  nominee1_pincode: user.nominee1_pincode,
  nominee1_country: user.nominee1_country,
  foreign_address_1: user.foreignAddress,
  foreign_address_2: '',
  foreign_city: user.foreignCity,
  foreign_pin_code: user.foreignPincode,
  foreign_state: user.foreignState,
  foreign_country: user.foreignCountryCode,
  foreign_country_name: user.foreignCountry,
  foreign_residence_phone: '',
  foreign_office_phone: '',
  foreign_office_fax: '',
  guardian_pan: user.clientGuardianPan,
  guardianKyc: user.guardianKyc,
  guardianCKyc: user.guardianCKyc,
  guardian_pan_exempt: user.guardian_pan_exempt,
  guardian_app_pan_exempt_cat: user.guardianPanExemptCategoryCode,
  guardian_kra_refno: user.guardianKraRefno,
  client_guardian_fname: user.client_guardian_fname,
  client_guardian_mname: user.client_guardian_mname,
  client_guardian_lname: user.client_guardian_lname,
  client_guardian_dob: user.client_guardian_dob,
  guardian_rel: user.guardian_rel,
  ...Object.fromEntries(others.map((name) => [name, ''])),
});

function ofHolders(holders: Holders): Fields {
  const second = holderFields('second');
  const third = holderFields('third');
  const ownerCode = (owner: string) => ownerCodes[owner] ?? '';
  return {
    second_applicant_first_name: holders[second.firstName],
    second_applicant_middle_name: holders[second.middleName],
    second_applicant_last_name: holders[second.lastName],
    second_applicant_email: holders[second.email],
    second_applicant_email_belongTo: ownerCode(holders[second.emailOwner]),
    second_applicant_mobile: holders[second.mobile],
    second_applicant_mobile_belongTo: ownerCode(holders[second.mobileOwner]),
    pan_no_2: holders[second.pan],
    secondary_holder_kyc: holders[second.kycCode],
    secondary_holder_ckyc_number: holders[second.ckycNumber],
    second_holder_dob: holders[second.dob],
    third_applicant_first_name: holders[third.firstName],
    third_applicant_middle_name: holders[third.middleName],
    third_applicant_last_name: holders[third.lastName],
    third_applicant_email: holders[third.email],
    third_applicant_email_belongTo: ownerCode(holders[third.emailOwner]),
    third_applicant_mobile: holders[third.mobile],
    third_applicant_mobile_belongTo: ownerCode(holders[third.mobileOwner]),
    pan_no_3: holders[third.pan],
    third_holder_kyc: holders[third.kycCode],
    third_holder_ckyc_number: holders[third.ckycNumber],
    third_holder_dob: holders[third.dob],
  };
}

const ofFatca = (fatca: Fatca): Fields => ({
  PO_BIR_INC: fatca.birthPlace,
  CO_BIR_INC: fatca.birthCountryCode,
  SRCE_WEALT: fatca.wealthSourceCode,
  PEP_FLAG: fatca.politicallyExposedCode,
  ADDR_TYPE: fatca.addressTypeCode,
  TAX_RES1: fatca.residenceCountryCode,
  INC_SLAB: fatca.incomeSlabCode,
});

const ofBank = (bank: Bank): Fields => ({
  acc_no_1: bank.accountNumber1,
  account_type_name: bank.accountTypeName1,
  acc_type_1: bank.accountTypeCode1,
  neft_ifsc_code_1: bank.ifscCode1,
});

const step = <Name extends Exclude<keyof Papers, 'known'>>(
  name: Name,
  title: string,
  page: FormPageRules<Papers[Name]>,
  fieldsOf: (form: Papers[Name]) => Fields,
) => ({
  name,
  title,
  /** What the page still lacks, in words. */
  faultIn: (papers: Papers) => faultOf(page, papers[name])?.words,
  /** The page as the investor has seen it. */
  copyOf: (papers: Papers) => seen(page, papers[name]),
  fieldsOf: (papers: Papers) => fieldsOf(seen(page, papers[name])),
});

const steps = {
  user: step('user', 'User Details', userForm({}), ofUser),
  holders: step('holders', 'Second User', holdersForm, ofHolders),
  fatca: step('fatca', 'Fatca Details', fatcaForm(), ofFatca),
  bank: step('bank', 'Bank Details', bankForm, ofBank),
};

/** The pages to fill, in their order. Who holds alone has no second page of people. */
export const stepsOf = (isWithOthers: boolean) => [
  steps.user,
  ...(isWithOthers ? [steps.holders] : []),
  steps.fatca,
  steps.bank,
];

/** The exchange's record, made anew from the first pages: nothing of a former answer can be left in it. */
export const recordOf = (papers: Papers, pages = Infinity): Fields =>
  Object.assign(
    {},
    ...stepsOf(isJoint(papers.user))
      .slice(0, pages)
      .map(({ fieldsOf }) => fieldsOf(papers)),
  );

/** Where to go on: behind the page that was finished last, but not behind one that lacks something. */
export function openingPage(papers: Papers, saved: number) {
  const steps = stepsOf(isJoint(papers.user));
  const unfinished = steps.findIndex(({ faultIn }) => faultIn(papers));
  return Math.min(saved, unfinished < 0 ? steps.length : unfinished);
}
