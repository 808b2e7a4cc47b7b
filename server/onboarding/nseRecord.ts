import { nseMaster } from '../data/nseMaster';
import { pincodes } from '../data/exchange';
import type { Fields } from '../fields';

type Text = (field: string) => string;

const isPAN = (text: string) => /^[A-Z]{5}\d{4}[A-Z]$/i.test(text);
const isDay = (text: string) => /^\d\d-[A-Z][a-z]{2}-\d{4}$/.test(text) && !Number.isNaN(Date.parse(text));
const isEMail = (text: string) => /^\S+@\S+\.\S+$/.test(text);
const isMobile = (text: string) => /^\d{10}$/.test(text);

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

const needed: [field: string, isRight: (text: string) => unknown][] = [
  ['inv_name', (text) => text.trim()],
  ['pan', isPAN],
  ['dob', isDay],
  ['addr1', Boolean],
  ['mobile_no', isMobile],
  ['email', isEMail],
  ['acc_no', Boolean],
  ['ifsc_code', Boolean],
  ['place_birth', Boolean],
];

const isPlace = (city: string, pincode: string, state: string) =>
  pincodes.some((place) => place.city === city && place.pincode === pincode && place.state === state);

function holdersFault(text: Text) {
  const given = ['jh1_name', 'jh1_pan', 'jh1_email', 'jh2_name', 'jh2_pan', 'jh2_email'].filter((field) => text(field));
  if (text('hold_nature') === 'SI') return given.length ? `A single holder, but ${given.join(', ')}.` : undefined;
  const isKnown = text('jh1_name') && isPAN(text('jh1_pan')) && isEMail(text('jh1_email'));
  return isKnown && isMobile(text('jh1_mobile_no')) ? undefined : 'The first joint holder is not complete.';
}

function nomineeFault(text: Text) {
  const isNamed = text('nominee_opted') === 'Y';
  if (text('no_of_nominee') !== (isNamed ? '1' : '0')) return 'The number of nominees is wrong.';
  if (!isNamed) return text('nominee1_name') ? 'There is a nominee who was not wanted.' : undefined;
  if (!text('nominee1_name') || !isDay(text('nominee1_dob'))) return 'The nominee is not known.';
  if (text('nominee1_percent') !== '100') return "The nominee's share is wrong.";
  if (!isPlace(text('nominee1_city'), text('nominee1_pincode'), text('nominee1_state'))) {
    return "The nominee's city lies in another state.";
  }
  const hasGuardian = Boolean(text('nominee1_guard_name') && isPAN(text('nominee1_guard_pan')));
  return hasGuardian === (text('nominee1_type') === 'Y') ? undefined : 'A minor alone has a guardian.';
}

/** Reads a registration as NSE would: the first thing that is wrong, or nothing. */
export function nseRecordFault(fields: Fields): string | undefined {
  const text: Text = (field) => fields.text(field);
  const wrongCode = Object.keys(tables).find((field) => !tables[field].includes(text(field)));
  if (wrongCode) return `We do not know this code of ${wrongCode}.`;
  const wrongText = needed.find(([field, isRight]) => !isRight(text(field)));
  if (wrongText) return `${wrongText[0]} is missing or wrong.`;
  if (!isPlace(text('city'), text('pincode'), text('state'))) return 'The city lies in another state.';
  const isAbroad = nseMaster.tax.some((status) => {
    return status.tax_status_code === text('tax_status') && status.resident_flag === 'N';
  });
  if (isAbroad !== Boolean(text('nri_addr1') && text('nri_country'))) return 'NRIs alone have an address abroad.';
  const fault = holdersFault(text) ?? nomineeFault(text);
  if (fault) return fault;
  const cheque = fields.file('doc_upload');
  return cheque?.bytes.length && /^image\/(png|jpeg)$/.test(cheque.mimetype) ? undefined : 'The cheque is missing.';
}
