import { faultOf, seen } from '@/components/form/page';
import { kestraConstants } from '@/config/build';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';

import { clientForm } from './clientForm';
import { bankForm, fatcaForm } from './moneyForms';
import { nomineeForm } from './nomineeForm';
import type { Papers } from './papers';

const names = (text: string) => text.trim().split(/\s+/);

/** What the exchange reads, in its order and by its own names. The app asks for less than half of it. */
const fields = names(`
  arn_id broker_code client_id

  title inv_name pan dob hold_nature tax_status kyc fh_ckyc fh_ckyc_refno occ_code occupation father_name mother_name
  addr_type addr1 addr2 addr3 city state state_name pincode country country_name mobile_no mobile_relation res_phone
  off_phone res_fax off_fax email email_relation exemption chkExempIndValid exempt_category exempt_ref_no
  guardian_relation guard_name guard_pan guard_exemption guard_exempt_category guard_pan_ref_no guard_dob guard_kyc
  guard_ckyc_refno nri_addr1 nri_addr2 nri_addr3 nri_city nri_state nri_state_name nri_pincode nri_country
  nri_country_name jh1_name jh1_pan jh1_exemption jh1_exempt_category jh1_exempt_ref_no jh1_dob jh1_kyc jh1_ckyc
  jh1_ckyc_refno jh1_email jh1_mobile_no jh2_name jh2_pan jh2_exemption jh2_exempt_category jh2_exempt_ref_no jh2_dob
  jh2_kyc jh2_ckyc jh2_ckyc_refno jh2_email jh2_mobile_no

  no_of_nominee nominee_opted nominee1_type nominee1_name nominee1_dob nominee1_addr1 nominee1_addr2 nominee1_addr3
  nominee_soa nominee1_id_type nominee1_id_number nominee1_email nominee1_mobile nominee1_country nominee1_countryName
  nominee1_city nominee1_state nominee1_pincode nominee1_relation nominee1_percent nominee1_guard_name
  nominee1_guard_pan nominee2_type nominee2_name nominee2_addr1 nominee2_dob nominee2_relation nominee2_percent
  nominee2_guard_name nominee2_guard_pan nominee3_type nominee3_Name nominee3_addr1 nominee3_dob nominee3_relation
  nominee3_percent nominee3_guard_name nominee3_guard_pan

  bank_name Bank_holder_name Bank_holder_name1 Bank_holder_name2 acc_no acc_type ifsc_code branch_name branch_addr1
  branch_addr2 branch_addr3 branch_city branch_pincode branch_country micr_no

  FD_Flag App_Key editor_id ubo_applicable_count app_income_code net_worth_sign net_worth net_worth_date pep
  pep_description source_wealth corp_servs place_birth tax_residency tax_payer_identityno1 id1_type
  country_tax_residency2 tax_payer_identityno2 id2_type country_tax_residency3 tax_payer_identityno3 id3_type
  country_tax_residency4 tax_payer_identityno4 id4_type ffi_drnfe nffe_catg nature_bus act_nfe_subcat stock_exchange
  listed_company us_person exemp_code giin_applicable giin giin_exem_cat sponcer_availability sponcer_entity
  giin_not_app ubo_add1 ubo_add2 ubo_add3 ubo_master_codes ubo_cob ubo_cocn ubo_holding_perc ubo_occ_code ubo_tel_no
  ubo_add_type ubo_id_type ubo_tin_no ubo_gender uc ach_fromdate ach_todate ach_amount channel_type return_flag
  Existing_Bank poa_bank_flag
`);

/** What nobody is asked for, where it is not simply left empty. */
const unasked: Readonly<Record<string, string>> = {
  fh_ckyc: 'N',
  jh1_exemption: 'N',
  jh2_exemption: 'N',
  nominee_soa: 'Y',
  nominee1_type: 'N',
  nominee2_type: 'N',
  nominee3_type: 'N',
  FD_Flag: 'N',
  tax_residency: 'N',
};

const pages = {
  client: clientForm(),
  nominee: nomineeForm(),
  bank: bankForm(),
  fatca: fatcaForm(),
};

/** The exchange's record, made of what the investor sees: no removed holder and no former answer is left in it. */
export function recordOf(papers: Papers): Record<string, string> {
  const client = seen(pages.client, papers.client);
  const hasNominee = papers.nominee.nominee_opted === 'Y';
  const known: Record<string, string> = {
    ...client,
    ...seen(pages.nominee, papers.nominee),
    ...seen(pages.bank, papers.bank),
    ...seen(pages.fatca, papers.fatca),
    arn_id: String(getArnIDforAPI()),
    broker_code: kestraConstants.arnNumber,
    client_id: String(getClientIDforAPI()),
    occ_code: client.occupation,
    chkExempIndValid: client.exemption,
    no_of_nominee: hasNominee ? '1' : '0',
    nominee1_percent: hasNominee ? '100' : '',
  };
  return Object.fromEntries(fields.map((name) => [name, known[name] || unasked[name] || '']));
}

/** Where to go on: behind the page that was finished last, but not behind one that lacks something. */
export function openingPage({ client, nominee, bank, fatca, cheque }: Papers, saved: number) {
  const isUnfinished = [
    faultOf(pages.client, client),
    faultOf(pages.nominee, nominee),
    faultOf(pages.bank, bank),
    faultOf(pages.fatca, fatca),
    !cheque.imgCancelChequeUri,
  ];
  const first = isUnfinished.findIndex(Boolean);
  return Math.min(saved, first < 0 ? isUnfinished.length : first);
}

/** The applicant's address in the single line that a nominee has. */
export const addressLine = ({ client: { addr1, addr2, addr3 } }: Papers) =>
  [addr1, ...[addr2, addr3].filter(Boolean)].join(', ');
