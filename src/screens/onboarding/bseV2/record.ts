import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';

import type { Holder } from './holder';

/** From where a record may come. */
const source = {
  advisor: 'advisor',
  am: 'am',
  Advisors: 'Advisors',
  employee: 'employee',
  VadaRur: 'VadaRur',
  broker: 'broker',
  branch: 'branch',
  client: 'client',
  web: 'web',
} as const;

const person = { first_name: '', middle_name: '', last_name: '', dob: '' };
const identifier = (identifier_number = '') => [{ identifier_type: 'pan', identifier_number }];
const proof = { is_pan_exempt: false, pan_exempt_category: '', identifier: identifier() };

/** A nominee of whom nothing is known yet. */
const nomination = {
  person: { ...person, gender: '' },
  nomination_percent: '0',
  nomination_relation: '',
  ...proof,
  is_minor: false,
  guardian: { ...person, ...proof },
};

const holderEntry = (holder: Holder) => ({
  holder_rank: '1',
  occ_code: holder.occ_code,
  auth_mode: 'E',
  is_pan_exempt: holder.is_pan_exempt === 'Y',
  pan_exempt_category: holder.pan_exempt_category,
  identifier: identifier(holder.pan),
  kyc_type: holder.kyc_type,
  ckyc_number: holder.ckyc_number,
  person: {
    first_name: holder.first_name,
    middle_name: holder.middle_name,
    last_name: holder.last_name,
    dob: holder.dob,
    gender: holder.gender,
  },
  contact: [
    {
      contact_number: holder.contact_number,
      contact_type: 'PR',
      extension: '',
      country_code: '91',
      whose_contact_number: holder.whose_contact_number,
      email_address: holder.email_address,
      whose_email_address: holder.whose_email_address,
      fax_no: '',
    },
  ],
  nomination: Array.from({ length: Number(holder.noOfNominee) }, () => nomination),
});

const address = { address_line_1: '', address_line_2: '', address_line_3: '', postalcode: '', city: '', state: '' };

/** What the first holder's tax authorities want to know, as far as it follows from the holder's answers. */
const fatcaEntry = (holder: Holder) => ({
  HolderRank: '1',
  place_of_birth: '',
  country_of_birth: 'IND',
  client_name: [holder.first_name, holder.middle_name, holder.last_name].filter(Boolean).join(' '),
  investor_type: holder.investor_type,
  dob: holder.dob,
  father_name: '',
  spouse_name: '',
  address_type: '2',
  occ_code: holder.occ_code,
  occ_type: '',
  tax_status: holder.investor_type,
  identifier: identifier(holder.pan)[0],
  wealth_source: '',
  income_slab: '',
  net_worth: 0,
  date_of_net_worth: '',
  politically_exposed: 'N',
  is_self_declared: true,
  data_source: 'E',
  log_name: '',
  tax_residency: [{ country: 'IND', tax_id_no: '', tax_id_type: 'C' }],
});

/** A registration as the exchange's second interface wants it. The platform takes none yet. */
export const clientRecord = (holder: Holder) => ({
  arn_id: getArnIDforAPI(),
  client_id: getClientIDforAPI(),
  branch_id: '',
  brokers_id: '',
  source: source.VadaRur,
  registered_from: 'Zentaro',
  allow_redemptions: 'Yes',
  enable_client_desk: 1,
  data: {
    member: { member_id: '' },
    investor: { client_code: '' },
    is_multi_ucc: false,
    parent_client_code: '',
    pms_client: false,
    pms_code: '',
    rdmp_idcw_pay_mode: '01',
    is_client_physical: true,
    is_client_demat: false,
    is_nomination_opted: holder.wishtoAddNominee === 'Y',
    nomination_auth_mode: 'O',
    comm_mode: 'E',
    onboarding: 'Z',
    holding_nature: holder.holding_nature,
    tax_code: holder.tax_code,
    holder: [holderEntry(holder)],
    comm_addr: { ...address, country: 'IND' },
    foreign_address: { ...address, country: '' },
    depository: [
      { depository_code: 'NSDL', dp_id: '', client_id: '', cmbp_id: '', bank_account: '', account_owner: 'SELF' },
    ],
    bank_account: [
      { ifsc_code: '', bank_acc_num: '', bank_acc_type: 'SB', account_owner: 'SELF', identifier: [], bank_name: '' },
    ],
    fatca: [fatcaEntry(holder)],
    identifiers: [],
  },
});
