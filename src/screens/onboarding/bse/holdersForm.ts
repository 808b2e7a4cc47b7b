import {
  block,
  choice,
  date,
  isEmpty,
  isNoMobile,
  isShorterThan,
  ownView,
  text,
  title,
  type Check,
  type FormPageRules,
  type Row,
} from '@/components/form/page';
import { KYCHolderOptions } from '@/config/tables/bseRegistration';
import { validateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

import { holderFields, type Holders, type Place } from './papers';
import { owners } from './parts';

function holderRows(place: Place): Row<Holders>[] {
  const fields = holderFields(place);
  const name = place === 'second' ? 'Second Applicant' : 'Third Applicant';
  return [
    title(name),
    text(fields.firstName, `First Name of ${name}`, { hint: 'First Name' }),
    text(fields.middleName, `Middle Name of ${name} (Optional)`, { hint: 'Middle Name' }),
    text(fields.lastName, `Last Name of ${name}`, { hint: 'Last Name' }),
    text(fields.email, `${name} Email`, { keys: 'email' }),
    choice(`${name} Email Belongs To`, { [fields.emailOwner]: 'name' }, owners),
    text(fields.mobile, `${name} Mobile`, { keys: 'phone' }),
    choice(`${name} Mobile Belong To`, { [fields.mobileOwner]: 'name' }, owners),
    text(fields.pan, `${name} PAN Number`, { hint: 'PAN Number', keys: 'capitals' }),
    choice(`${name} KYC Type`, { [fields.kycType]: 'holderType', [fields.kycCode]: 'holderCode' }, KYCHolderOptions, {
      also: () => ({ [fields.ckycNumber]: '' }),
    }),
    text(fields.ckycNumber, `${name} CKYC Number`, {
      keys: 'code',
      when: (holders) => holders[fields.kycCode] === 'C',
    }),
    date(fields.dob, `${name} Date of Birth`, { latest: 'adult' }),
  ];
}

function holderChecks(place: Place): Check<Holders>[] {
  const fields = holderFields(place);
  const firstName =
    place === 'second'
      ? 'Please enter correct Second Applicant First Name.'
      : 'Please enter Third Applicant First Name.';
  return [
    [fields.firstName, isShorterThan(2), firstName],
    [fields.email, validateEmail, `Please enter valid email address of ${place} applicant.`],
    [fields.emailOwner, isEmpty, `Please select ${place} applicant email belongs to.`],
    [fields.mobile, isNoMobile, `Please enter 10 digit mobile number of ${place} applicant.`],
    [fields.mobileOwner, isEmpty, `Please select ${place} applicant mobile belongs to.`],
    [
      fields.pan,
      validatePANCardNumber,
      `Enter correct ${place === 'second' ? 'Second' : 'Third'} Applicant PAN Number.`,
    ],
    [fields.kycCode, isEmpty, `Select ${place} applicant KYC Type`],
    [fields.ckycNumber, isEmpty, `Enter ${place} applicant CKYC number`],
    [fields.dob, validateDOB, `Please select ${place} applicant date of birth.`],
  ];
}

/** Whoever holds the investments beside the applicant: one person, or two. */
export const holdersForm: FormPageRules<Holders> = {
  rows: [
    ...holderRows('second'),
    ownView('ThirdHolderButton', ['addthirdUser']),
    ...block<Holders>(({ addthirdUser }) => addthirdUser, holderRows('third')),
  ],
  checks: [...holderChecks('second'), ...holderChecks('third')],
};
