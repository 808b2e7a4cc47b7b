import { getLoginData } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { dayOf, getNSEFormattedDate } from '@/utils/dates';
import { textOf } from '@/utils/fields';

function blankClient() {
  const { name, user_pan, user_dob, user_mobile, user_email } = getLoginData();
  const born = dayOf(user_dob);
  return {
    inv_name: textOf(name).trim(),
    pan: textOf(user_pan),
    kyc: 'Y',
    dob: born ? getNSEFormattedDate(born) : '',
    father_name: '',
    mother_name: '',
    addr_type: '',
    addr_type_description: '',
    addr1: '',
    addr2: '',
    addr3: '',
    country: '',
    country_name: '',
    state: '',
    state_name: '',
    city: '',
    pincode: '',
    cityLine: '',
    mobile_no: textOf(user_mobile),
    mobile_relation: '',
    mobile_relation_description: '',
    email: textOf(user_email),
    email_relation: '',
    email_relation_description: '',
    occupation: '',
    occupation_description: '',
    exemption: 'N',
    exempt_category: '',
    exempt_category_description: '',
    exempt_ref_no: '',
    hold_nature: '',
    hold_nature_description: '',
    jh1_name: '',
    jh1_pan: '',
    jh1_mobile_no: '',
    jh1_email: '',
    jh2_name: '',
    jh2_pan: '',
    jh2_mobile_no: '',
    jh2_email: '',
    tax_status: '',
    tax_status_description: '',
    resident_flag: 'Y',
    nri_addr1: '',
    nri_addr2: '',
    nri_addr3: '',
    nri_country: '',
    nri_country_name: '',
    nri_state: '',
    nri_state_name: '',
    nri_city: '',
    nri_pincode: '',
    nriCityLine: '',
  };
}

export const blankNominee = {
  nominee_opted: 'N',
  nominee1_type: 'N',
  nominee1_name: '',
  nominee1_email: '',
  nominee1_dob: '',
  nominee1_mobile: '',
  nominee1_guard_name: '',
  nominee1_guard_pan: '',
  nominee1_id_type: '',
  nominee1_id_number: '',
  nominee1_addr1: '',
  nominee1_country: '',
  nominee1_countryName: '',
  nominee1_state: '',
  nominee1_state_name: '',
  nominee1_city: '',
  nominee1_pincode: '',
  nominee1CityLine: '',
  nominee1_relation: '',
};

const blankBank = {
  bank_name: '',
  bank_name_description: '',
  Bank_holder_name: '',
  acc_no: '',
  acc_type: '',
  acc_type_description: '',
  ifsc_code: '',
  branch_name: '',
  branch_addr1: '',
  branch_addr2: '',
  branch_addr3: '',
};

const blankFatca = {
  place_birth: '',
  app_income_code: '',
  app_income_code_description: '',
  source_wealth: '',
  source_wealth_name: '',
  pep: '',
  pep_description: '',
};

export const noCheque = { imgCancelChequeUri: '', mimeType: '', fileName: '' };

export const blankPapers = () => ({
  client: blankClient(),
  nominee: blankNominee,
  bank: blankBank,
  fatca: blankFatca,
  cheque: noCheque,
});

export type Papers = ReturnType<typeof blankPapers>;

export const pageKeys = {
  client: keys.nseClientDetailsData,
  nominee: keys.nseNomineeData,
  bank: keys.nseBankData,
  fatca: keys.nseFatcaData,
  cheque: keys.nseUploadDocData,
} satisfies Record<keyof Papers, string>;
