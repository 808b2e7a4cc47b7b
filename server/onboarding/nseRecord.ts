/*
 * Describes the fields of an NSE registration and finds the first fault in one. The record says
 * which fields there are and which take a code from a table, while nseRecordFault checks what a
 * single field's rule cannot: fields that must be filled, and fields that must agree with one
 * another. Its helpers each return a sentence for the first fault they meet, or undefined, which
 * lets the checks be chained.
 */
import { nseMaster } from '../data/nseMaster';
import { pincodes } from '../data/exchange';
import type { Fields } from '../fields';
import { anyText, file, oneOf } from '../takes';

type Text = (field: string) => string;

const isPAN = (text: string) => /^[A-Z]{5}\d{4}[A-Z]$/.test(text);
/**
 * The pattern wants two digits for the day, so 05-Jan-1990 passes and 5-Jan-1990 does not.
 * Date.parse then turns away three letters that name no month.
 */
const isDay = (text: string) => /^\d\d-[A-Z][a-z]{2}-\d{4}$/.test(text) && !Number.isNaN(Date.parse(text));
const isEMail = (text: string) => /^\S+@\S+\.\S+$/.test(text);
const isMobile = (text: string) => /^\d{10}$/.test(text);

/**
 * Takes the first property of each row, so the code has to stay the first column of its table.
 * String makes a code kept as a number comparable with form text.
 */
const codesOf = (rows: readonly object[]) => rows.map((row) => String(Object.values(row)[0]));

/** Codes as NSE's own tables have them; those of other exchanges look much alike. */
const tables: Record<string, string[]> = {
  hold_nature: codesOf(nseMaster.HoldingNature),
  tax_status: codesOf(nseMaster.tax),
  addr_type: codesOf(nseMaster.addressType),
  state: codesOf(nseMaster.state),
  country: codesOf(nseMaster.country),
  mobile_relation: codesOf(nseMaster.RelationshipMaster),
  email_relation: codesOf(nseMaster.RelationshipMaster),
  bank_name: codesOf(nseMaster.bank),
  acc_type: codesOf(nseMaster.AccountType),
  app_income_code: codesOf(nseMaster.ApplicableIncome),
  source_wealth: codesOf(nseMaster.SourceWealth),
  pep: codesOf(nseMaster.pep),
};

/**
 * Split at any white space, so line breaks mean nothing, but case counts: nominee3_Name is a key
 * of its own. Names that also stand in the tables above start as anyText here and are overridden
 * by the later spread in nseRecord.
 */
const names = `
  title inv_name pan dob hold_nature tax_status kyc fh_ckyc fh_ckyc_refno occ_code occupation father_name
  mother_name addr_type addr1 addr2 addr3 city state state_name pincode country country_name mobile_no
  mobile_relation res_phone off_phone res_fax off_fax email email_relation exemption chkExempIndValid
  exempt_category exempt_ref_no guardian_relation guard_name guard_pan guard_exemption guard_exempt_category
  guard_pan_ref_no guard_dob guard_kyc guard_ckyc_refno nri_addr1 nri_addr2 nri_addr3 nri_city nri_state
  nri_state_name nri_pincode nri_country nri_country_name jh1_name jh1_pan jh1_exemption jh1_exempt_category
  jh1_exempt_ref_no jh1_dob jh1_kyc jh1_ckyc jh1_ckyc_refno jh1_email jh1_mobile_no jh2_name jh2_pan jh2_exemption
  jh2_exempt_category jh2_exempt_ref_no jh2_dob jh2_kyc jh2_ckyc jh2_ckyc_refno jh2_email jh2_mobile_no
  no_of_nominee nominee_opted nominee1_type nominee1_name nominee1_dob nominee1_addr1 nominee1_addr2 nominee1_addr3
  nominee_soa nominee1_id_type nominee1_id_number nominee1_email nominee1_mobile nominee1_country
  nominee1_countryName nominee1_city nominee1_state nominee1_pincode nominee1_relation nominee1_percent
  nominee1_guard_name nominee1_guard_pan nominee2_type nominee2_name nominee2_addr1 nominee2_dob nominee2_relation
  nominee2_percent nominee2_guard_name nominee2_guard_pan nominee3_type nominee3_Name nominee3_addr1 nominee3_dob
  nominee3_relation nominee3_percent nominee3_guard_name nominee3_guard_pan bank_name Bank_holder_name
  Bank_holder_name1 Bank_holder_name2 acc_no acc_type ifsc_code branch_name branch_addr1 branch_addr2 branch_addr3
  branch_city branch_pincode branch_country micr_no FD_Flag App_Key editor_id ubo_applicable_count app_income_code
  net_worth_sign net_worth net_worth_date pep pep_description source_wealth corp_servs place_birth tax_residency
  tax_payer_identityno1 id1_type country_tax_residency2 tax_payer_identityno2 id2_type country_tax_residency3
  tax_payer_identityno3 id3_type country_tax_residency4 tax_payer_identityno4 id4_type ffi_drnfe nffe_catg
  nature_bus act_nfe_subcat stock_exchange listed_company us_person exemp_code giin_applicable giin giin_exem_cat
  sponcer_availability sponcer_entity giin_not_app ubo_add1 ubo_add2 ubo_add3 ubo_master_codes ubo_cob ubo_cocn
  ubo_holding_perc ubo_occ_code ubo_tel_no ubo_add_type ubo_id_type ubo_tin_no ubo_gender uc ach_fromdate
  ach_todate ach_amount channel_type return_flag Existing_Bank poa_bank_flag`;

/** The whole record, empty where there is nothing to say. */
export const nseRecord = {
  ...Object.fromEntries(
    names
      .trim()
      .split(/\s+/)
      .map((name) => [name, anyText]),
  ),
  ...Object.fromEntries(Object.entries(tables).map(([name, codes]) => [name, oneOf(...codes)])),
  doc_upload: file(/^image\/(png|jpeg)$/),
};

/**
 * Checked from the top, so the order decides which field is reported when several are wrong. A
 * check passes on any truthy result: a name of spaces trims to an empty string and fails.
 */
const needed: [field: string, isRight: (text: string) => unknown][] = [
  ['inv_name', (text) => text.trim()],
  ['pan', isPAN],
  ['dob', isDay],
  ['addr1', Boolean],
  ['mobile_no', isMobile],
  ['email', isEMail],
  ['acc_no', (text) => /^\d{6,18}$/.test(text)],
  ['ifsc_code', (text) => /^[A-Z]{4}0\w{6}$/.test(text)],
  ['place_birth', Boolean],
];

/**
 * All three must match in the same row. A city and a pincode that both exist, but in different
 * rows, are refused.
 */
const isPlace = (city: string, pincode: string, state: string) =>
  pincodes.some((place) => place.city === city && place.pincode === pincode && place.state === state);

function holdersFault(text: Text) {
  // Names the filled fields so that the message can list them: SI with only jh2_pan filled gives
  // "A single holder, but jh2_pan."
  const given = ['jh1_name', 'jh1_pan', 'jh1_email', 'jh2_name', 'jh2_pan', 'jh2_email'].filter((field) => text(field));
  if (text('hold_nature') === 'SI') return given.length ? `A single holder, but ${given.join(', ')}.` : undefined;
  // Reached for any holding other than SI, which needs a first joint holder with name, PAN, mail
  // and mobile number.
  const isKnown = text('jh1_name') && isPAN(text('jh1_pan')) && isEMail(text('jh1_email'));
  return isKnown && isMobile(text('jh1_mobile_no')) ? undefined : 'The first joint holder is not complete.';
}

function nomineeFault(text: Text) {
  // Anything but Y, an empty field included, counts as no nominee.
  const isNamed = text('nominee_opted') === 'Y';
  // Compared as text, so the count must be exactly 1 with a nominee and 0 without; an empty field
  // is wrong in both cases.
  if (text('no_of_nominee') !== (isNamed ? '1' : '0')) return 'The number of nominees is wrong.';
  if (!isNamed) return text('nominee1_name') ? 'There is a nominee who was not wanted.' : undefined;
  if (!text('nominee1_name') || !isDay(text('nominee1_dob'))) return 'The nominee is not known.';
  // With just one nominee allowed, the whole share is theirs. This too is a comparison of text, so
  // 100.00 fails.
  if (text('nominee1_percent') !== '100') return "The nominee's share is wrong.";
  if (!isPlace(text('nominee1_city'), text('nominee1_pincode'), text('nominee1_state'))) {
    return "The nominee's city lies in another state.";
  }
  // A guardian counts only with both a name and a valid PAN. The next line wants this to equal
  // type Y: a Y with half a guardian is refused, and so is a full guardian beside any other type.
  const hasGuardian = Boolean(text('nominee1_guard_name') && isPAN(text('nominee1_guard_pan')));
  return hasGuardian === (text('nominee1_type') === 'Y') ? undefined : 'A minor alone has a guardian.';
}

/** Reads a registration as NSE would: the first thing that is wrong, or nothing. */
export function nseRecordFault(fields: Fields): string | undefined {
  const text: Text = (field) => fields.text(field);
  // Looks for a failing check, so the pair it finds carries the name of the field for the message.
  const wrongText = needed.find(([field, isRight]) => !isRight(text(field)));
  if (wrongText) return `${wrongText[0]} is missing or wrong.`;
  if (!isPlace(text('city'), text('pincode'), text('state'))) return 'The city lies in another state.';
  // Whether the tax status is one of a non-resident is read from NSE's table. A code that is not
  // in it counts as resident.
  const isAbroad = nseMaster.tax.some((status) => {
    return status.tax_status_code === text('tax_status') && status.resident_flag === 'N';
  });
  // Wrong in both directions: a non-resident without address and country abroad, and a resident
  // who gives both.
  if (isAbroad !== Boolean(text('nri_addr1') && text('nri_country'))) return 'NRIs alone have an address abroad.';
  if (text('tax_status') === '02' && text('hold_nature') !== 'SI') return 'A minor holds alone.';
  // The nominee is looked at only when the holders are in order, because ?? moves on only from
  // undefined.
  return holdersFault(text) ?? nomineeFault(text);
}
