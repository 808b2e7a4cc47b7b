/*
 * Says which fields a registration has and finds the first thing wrong with one. bseRecord is the
 * list of fields: any text at first, narrowed to fixed codes where a table has them, with more
 * contact fields for joint holders. bseRecordFault then checks how the fields fit together, first
 * its own tests and then those for guardian, holders and nominee. Each of these gives a sentence
 * for a fault and undefined for none, which lets them be chained.
 */
import { countries } from '../data/countries';
import { branches, nomineeRelations, states, taxStatuses } from '../data/exchange';
import type { Fields } from '../fields';
import { anyText, oneOf, per } from '../takes';

type Text = (field: string) => string;

const isPAN = (text: string) => /^[A-Z]{5}\d{4}[A-Z]$/.test(text);

/** Whose birthday is written 05/01/1990; nothing for another writing and for days that no calendar has. */
export function ageAt(text: string) {
  // The first place, the whole match, is skipped. Without a match the list is empty and day is
  // undefined, which the test below catches.
  const [, day, month, year] = (/^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? []).map(Number);
  // Date carries surplus days over: 30/02/2000 becomes 1 March, whose day is no longer 30, and so
  // is refused.
  const born = new Date(year, month - 1, day);
  if (!day || born.getDate() !== day || born > new Date()) return undefined;
  const latest = new Date();
  // On 29 February 2028 this lands in 2010, which has no such day, and moves on to 1 March 2010:
  // whoever was born then is an adult, a day later a minor. The birthday itself counts, since born
  // is at midnight and latest is not before it.
  latest.setFullYear(latest.getFullYear() - 18);
  return born <= latest ? 'adult' : 'minor';
}

/**
 * The field names follow no common pattern, so they are written out for each place.
 */
const holders = [
  ['second', 'pan_no_2', 'secondary_holder_kyc', 'second_holder_dob'],
  ['third', 'pan_no_3', 'third_holder_kyc', 'third_holder_dob'],
] as const;

/**
 * An unwanted holder must leave all six fields empty, and a wanted one must fill all six. Only
 * then are the PAN's form and the age looked at, so a gap is reported as a gap.
 */
function holderFault(text: Text, [place, pan, kyc, born]: (typeof holders)[number], isWanted: boolean) {
  const contact = ['first_name', 'email', 'mobile'].map((field) => `${place}_applicant_${field}`);
  const wanted = [...contact, pan, kyc, born];
  const given = wanted.filter((field) => text(field));
  if (!isWanted) return given.length ? `There is no ${place} holder, but ${given.join(', ')}.` : undefined;
  if (given.length < wanted.length) return `The ${place} holder is not complete.`;
  return isPAN(text(pan)) && ageAt(text(born)) === 'adult' ? undefined : `The ${place} holder is no known adult.`;
}

/**
 * For an adult, one filled field of the five is a fault, and the message names those filled. For a
 * minor the name, relation, birthday and proof are checked in turn.
 */
function guardianFault(text: Text, isMinor: boolean) {
  const given = ['guardian_pan', 'guardianKyc', 'guardian_pan_exempt', 'client_guardian_fname', 'guardian_rel'].filter(
    (field) => text(field),
  );
  if (!isMinor) return given.length ? `An adult has no guardian, but ${given.join(', ')}.` : undefined;
  if (!text('client_guardian_fname') || !text('client_guardian_lname')) return 'A minor needs a guardian.';
  if (!['06', '13', '23'].includes(text('guardian_rel'))) return 'The relation to the guardian is wrong.';
  if (ageAt(text('client_guardian_dob')) !== 'adult') return "The guardian's date of birth is wrong.";
  // With an exemption the reference number takes the place of the PAN and need only be there; its
  // form is not checked.
  const isProven = text('guardian_pan_exempt') === 'Y' ? text('guardian_kra_refno') : isPAN(text('guardian_pan'));
  return isProven ? undefined : 'The guardian has neither a PAN nor an exemption.';
}

function nomineeFault(text: Text) {
  const isNamed = Boolean(text('nominee_name'));
  // The share is compared as text and must be written even without a nominee: 0 then, and 100 for
  // the one who is named. An empty share is a fault in both cases.
  if (text('nominee_percent') !== (isNamed ? '100' : '0')) return "The nominee's share is wrong.";
  if (!isNamed) return text('nominee1_id_number') || text('nominee1_email') ? 'A nominee has no name.' : undefined;
  if (!nomineeRelations.some(({ value }) => value === text('nominee_relation'))) return 'We do not know the relation.';
  if (!text('nominee1_id_number')) return 'The nominee has no identity.';
  // The birthday matters only if the nominee is flagged as a minor; then an adult's, or one that
  // cannot be read, is a fault.
  const isAge = text('nominee_minor_flag') !== 'Y' || ageAt(text('nominee_dob')) === 'minor';
  return isAge ? undefined : 'The nominee is no minor.';
}

const listed = (codes: string) => codes.split(' ');
const owners = listed('SE SP DC DS DP GD PM CD PO');
const eight = listed('01 02 03 04 05 06 07 08');
const letterCodes = countries.map(({ fatca_code }) => fatca_code);

/** Codes as the exchange's own tables have them; those of other parties look much alike. */
const tables: Record<string, string[]> = {
  bse_holding: listed('SI JO AS'),
  tax_status: taxStatuses.map(({ code }) => code),
  occupation: eight,
  OCC_TYPE: listed('B S O'),
  gender: listed('M F O'),
  primary_holder_kyc: listed('K C B E'),
  email_dec_flag: owners,
  mobile_dec_flag: owners,
  state: Object.keys(states),
  CO_BIR_INC: letterCodes,
  TAX_RES1: letterCodes,
  SRCE_WEALT: eight,
  INC_SLAB: listed('31 32 33 34 35 36'),
  PEP_FLAG: listed('Y N R'),
  ADDR_TYPE: listed('1 2 3 4 5'),
  acc_type_1: listed('SB CB NE NO'),
};

/**
 * A field must stand here to be part of the record for every kind of holding. The codes in tables
 * are spread over these later and so replace the free text of the same name.
 */
const names = `
  pan_number pan_no_1 bse_holding mode_of_holding_name tax_status_name tax_status occupation occupation_name
  OCC_TYPE primary_holder_first_name primary_holder_middle_name primary_holder_last_name primary_holder_kyc
  primary_holder_ckyc_number dob gender e_mail email_dec_flag mobile mobile_dec_flag address_1 address_2 address_3
  city state state_name pin_code nominee_name nominee_relation nominee_percent nominee_minor_flag nominee_dob
  nominee_gardian nominee_soa nominee1_id_type nominee1_id_number nominee1_email nominee1_mobile nominee1_address1
  nominee1_address2 nominee1_address3 nominee1_city nominee1_pincode nominee1_country foreign_address_1
  foreign_address_2 foreign_city foreign_pin_code foreign_state foreign_country foreign_country_name
  foreign_residence_phone foreign_office_phone foreign_office_fax guardian_pan guardianKyc guardianCKyc
  guardian_pan_exempt guardian_app_pan_exempt_cat guardian_kra_refno client_guardian_fname client_guardian_mname
  client_guardian_lname client_guardian_dob guardian_rel second_applicant_first_name second_applicant_middle_name
  second_applicant_last_name pan_no_2 secondary_holder_kyc secondary_holder_ckyc_number second_holder_dob
  img_signature_2 third_applicant_first_name third_applicant_middle_name third_applicant_last_name pan_no_3
  third_holder_kyc third_holder_ckyc_number third_holder_dob img_signature_3 client_gardian client_type
  depository_name cdsl_ben_ac_no nsdl_dp_no nsdl_ben_ac_no acc_type_1 acc_no_1 micr_no_1 neft_ifsc_code_1
  client_cheque_name residence_phone residence_fax office_phone office_fax communication_mode DivPayMode mapin_no
  img_signature img_cancel_cheque account_type_name PO_BIR_INC ADDR_TYPE CO_BIR_INC TAX_RES1 SRCE_WEALT INC_SLAB
  PEP_FLAG`;

/**
 * Trimming comes first, or the line break at the start of the list would yield a field with an
 * empty name.
 */
const textsOf = (list: string) =>
  Object.fromEntries(
    list
      .trim()
      .split(/\s+/)
      .map((name) => [name, anyText]),
  );

/**
 * Eight fields, such as second_applicant_email. holderFault asks for the email and mobile among
 * them, so a joint holding cannot pass without these.
 */
const jointNames = ['second', 'third'].flatMap((place) =>
  ['email', 'email_belongTo', 'mobile', 'mobile_belongTo'].map((field) => `${place}_applicant_${field}`),
);

/** The whole record, empty where there is nothing to say; joint holders bring some fields more. */
export const bseRecord = [
  { ...textsOf(names), ...Object.fromEntries(Object.entries(tables).map(([name, codes]) => [name, oneOf(...codes)])) },
  per('bse_holding', { SI: {}, JO: textsOf(jointNames.join(' ')), AS: textsOf(jointNames.join(' ')) }),
];

/**
 * The order decides which field is named when several are wrong. The pattern /./ asks just for
 * some character, so an empty field fails it.
 */
const patterns: [field: string, pattern: RegExp][] = [
  ['primary_holder_first_name', /./],
  ['e_mail', /^\S+@\S+\.\S+$/],
  ['mobile', /^\d{10}$/],
  ['address_1', /./],
  ['city', /./],
  ['pin_code', /^\d{6}$/],
  ['PO_BIR_INC', /./],
  ['acc_no_1', /^\d{9,18}$/],
];

/** Reads a registration as the exchange would: the first thing that is wrong, or nothing. */
export function bseRecordFault(fields: Fields): string | undefined {
  const text: Text = (field) => fields.text(field);
  // This code alone makes the holder a minor here; the birthday must then agree with it.
  const isMinor = text('tax_status') === '02';
  const isSingle = text('bse_holding') === 'SI';
  if (!branches.some(({ ifscCode }) => ifscCode === text('neft_ifsc_code_1'))) return 'We do not know the bank branch.';
  const wrongText = patterns.find(([field, pattern]) => !pattern.test(text(field)));
  if (wrongText) return `${wrongText[0]} is missing or wrong.`;
  // An unreadable or future birthday gives undefined, which equals neither word, so it is refused
  // here too.
  if (ageAt(text('dob')) !== (isMinor ? 'minor' : 'adult')) return 'The date of birth does not fit the tax status.';
  if (isMinor && !isSingle) return 'A minor holds alone.';
  // The guardian's exemption also spares the first holder's PAN. An adult cannot use it, because
  // guardianFault refuses an adult with that field filled.
  if (text('guardian_pan_exempt') !== 'Y' && !isPAN(text('pan_no_1'))) return 'The PAN is wrong.';
  // Empty PANs are dropped first, or two missing ones would look like the same PAN twice.
  const pans = ['pan_no_1', 'pan_no_2', 'pan_no_3'].map(text).filter(Boolean);
  if (new Set(pans).size < pans.length) return 'Two holders have the same PAN.';
  const isAbroad = Boolean(text('foreign_address_1') && text('foreign_country'));
  // Wrong both ways: an NRI without an address abroad, and anyone else with one. Street and
  // country must both be given to count as an address.
  if (isAbroad !== text('tax_status_name').includes('NRI')) return 'NRIs alone have an address abroad.';
  // The first sentence found ends the chain. A third holder is wanted only in a joint holding and
  // once a first name is given; otherwise the third holder's fields must be empty, so a PAN
  // without that name is a fault.
  return (
    guardianFault(text, isMinor) ??
    holderFault(text, holders[0], !isSingle) ??
    holderFault(text, holders[1], !isSingle && Boolean(text('third_applicant_first_name'))) ??
    nomineeFault(text)
  );
}
