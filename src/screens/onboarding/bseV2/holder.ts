import { isEmpty, isNoMobile, choice, date, ownView, text, yesOrNo, type FormPageRules } from '@/components/form/page';
import { getLoginData } from '@/session/sessionStore';
import { dayOf, getNSEFormattedDate } from '@/utils/dates';
import { textOf } from '@/utils/fields';
import { arrangeName } from '@/utils/text';
import { newValidateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

import type { Lists } from './master';

/** The first holder, from what the platform knows of whoever signed in. */
export function newHolder() {
  const { name, user_pan, user_dob, user_mobile, user_email } = getLoginData();
  const { firstName, middleName, lastName } = arrangeName(name);
  const born = dayOf(user_dob);
  return {
    holding_nature: 'SI',
    investor_type: 'Individual',
    tax_code: '01',
    first_name: firstName,
    middle_name: middleName,
    last_name: lastName,
    dob: born ? getNSEFormattedDate(born) : '',
    gender: '',
    pan: textOf(user_pan),
    contact_number: textOf(user_mobile),
    whose_contact_number: 'SE',
    email_address: textOf(user_email),
    whose_email_address: 'SE',
    occ_code: '',
    is_pan_exempt: 'N',
    pan_exempt_category: '',
    kyc_type: 'K',
    ckyc_number: '',
    wishtoAddNominee: 'N',
    noOfNominee: '0',
  };
}

export type Holder = ReturnType<typeof newHolder>;

const isBlank = (value: string) => !value.trim();
const shown = 'name';
const noOrYes = [...yesOrNo].reverse();
const numbers = ['1', '2', '3'].map((code) => ({ code }));
const asRows = (codes: readonly { code: string; name: string }[]) => codes.map(({ code, name }) => ({ code, name }));

interface Step {
  title: string;
  page: FormPageRules<Holder>;
}

/** Five short pages; their choices are the exchange's own codes. A chosen tax status ends the first of them. */
export const holderSteps = (lists: Lists, endFirst: () => void): Step[] => [
  {
    title: 'Holding',
    page: {
      rows: [
        choice('Holding Nature', { holding_nature: 'code' }, asRows(lists.holding_nature), { shown, look: 'buttons' }),
        choice(
          'Investor Type',
          { investor_type: 'code' },
          asRows(lists.investor_type).filter(({ code }) => code === 'Individual'),
          { shown, look: 'buttons' },
        ),
        choice(
          'Tax Status',
          { tax_code: 'code' },
          asRows(lists.tax_status.filter(({ type }) => type === 'Individual')),
          { shown, onChosen: endFirst },
        ),
      ],
      checks: [['tax_code', isEmpty, 'Please select tax status']],
    },
  },
  {
    title: 'Person',
    page: {
      rows: [
        text('first_name', 'First Name', { isRequired: true }),
        text('middle_name', 'Middle Name'),
        text('last_name', 'Last Name', { isRequired: true }),
        date('dob', 'Date of Birth', { months: 'names', latest: 'today' }),
        ownView('Gender', ['gender']),
      ],
      checks: [
        ['first_name', isBlank, 'Please enter first name'],
        ['last_name', isBlank, 'Please enter last name'],
        ['dob', newValidateDOB, 'Please enter DOB in correct format DD/MM/YYYY'],
        ['gender', isEmpty, 'Please select gender.'],
      ],
    },
  },
  {
    title: 'Contact',
    page: {
      rows: [
        text('pan', 'PAN', { keys: 'capitals', isRequired: true }),
        text('contact_number', 'Mobile Number', { keys: 'phone' }),
        choice('Mobile Number Belong To', { whose_contact_number: 'code' }, asRows(lists.whose_contact_number), {
          shown,
        }),
        text('email_address', 'Email', { keys: 'email' }),
        choice('Email Belong To', { whose_email_address: 'code' }, asRows(lists.whose_email_address), { shown }),
      ],
      checks: [
        ['pan', validatePANCardNumber, 'Please enter PAN number'],
        ['contact_number', isNoMobile, 'Please enter valid mobile number'],
        ['whose_contact_number', isEmpty, 'Please select your entered mobile number belongs to.'],
        ['email_address', validateEmail, 'Please enter valid email address'],
        ['whose_email_address', isEmpty, 'Please select your entered email address belongs to.'],
      ],
    },
  },
  {
    title: 'Occupation',
    page: {
      rows: [
        choice('Occupation', { occ_code: 'code' }, asRows(lists.occ_code), { shown, hint: 'Select Occupation' }),
        choice('Pan Exemption', { is_pan_exempt: 'code' }, noOrYes, {
          shown,
          look: 'buttons',
          also: ({ code }) => (code === 'N' ? { pan_exempt_category: '' } : {}),
        }),
        choice('Select Pan Exemption Category', { pan_exempt_category: 'code' }, asRows(lists.pan_exempt_category), {
          shown,
          hint: 'Pan Exemption Category',
          when: ({ is_pan_exempt }) => is_pan_exempt === 'Y',
        }),
        choice('KYC Type', { kyc_type: 'code' }, asRows(lists.kyc_type), {
          shown,
          look: 'buttons',
          also: () => ({ ckyc_number: '' }),
        }),
        text('ckyc_number', 'CKYC Number', { keys: 'code', when: ({ kyc_type }) => kyc_type === 'C' }),
      ],
      checks: [
        ['occ_code', isEmpty, 'Please select occupation'],
        ['pan_exempt_category', isEmpty, 'Please select pan exemption category.'],
        ['ckyc_number', isBlank, 'Please enter CKYC number'],
      ],
    },
  },
  {
    title: 'Nominees',
    page: {
      rows: [
        choice('Do you wish to add nominee?', { wishtoAddNominee: 'code' }, yesOrNo, {
          shown,
          look: 'buttons',
          also: ({ code }, { wishtoAddNominee }) => (code === wishtoAddNominee ? {} : { noOfNominee: '0' }),
        }),
        choice('How many nominees you want to add?', { noOfNominee: 'code' }, numbers, {
          look: 'buttons',
          when: ({ wishtoAddNominee }) => wishtoAddNominee === 'Y',
        }),
      ],
      checks: [],
    },
  },
];
