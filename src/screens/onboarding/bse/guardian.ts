import { block, choice, date, isEmpty, text, title, yesOrNo, type Check } from '@/components/form/page';
import { KYCHolderOptions, exemptCategory, guardianRel } from '@/config/tables/bseRegistration';
import { validateDOB, validatePANCardNumber } from '@/utils/validators';

import { isMinor, underExemption } from './applicant';
import type { UserForm } from './parts';

const isNotExempt = ({ guardian_pan_exempt }: UserForm) => guardian_pan_exempt === 'N';
const isExempt = ({ guardian_pan_exempt }: UserForm) => guardian_pan_exempt === 'Y';

export const guardianRows = block<UserForm>(isMinor, [
  title('Guardian'),
  text('client_guardian_fname', 'Client Guardian First Name', { hint: 'Guardian First Name' }),
  text('client_guardian_mname', 'Client Guardian Middle Name (Optional)', { hint: 'Guardian Middle Name' }),
  text('client_guardian_lname', 'Client Guardian Last Name', { hint: 'Guardian Last Name' }),
  date('client_guardian_dob', 'Client Guardian DOB', { latest: 'adult' }),
  choice('Client Guardian Relation', { clientGuardianRel: 'relation', guardian_rel: 'code' }, guardianRel),
  choice('Guardian PAN Exempt', { guardian_pan_exempt: 'code' }, yesOrNo, {
    shown: 'name',
    look: 'buttons',
    also: underExemption,
  }),
  text('clientGuardianPan', 'Client Guardian PAN No.', { keys: 'capitals', when: isNotExempt }),
  choice('Guardian KYC Type', { guardianKycType: 'holderType', guardianKyc: 'holderCode' }, KYCHolderOptions, {
    also: () => ({ guardianCKyc: '' }),
  }),
  text('guardianCKyc', 'Guardian CKYC Number', { keys: 'code', when: ({ guardianKyc }) => guardianKyc === 'C' }),
  choice(
    'Guardian PAN Exempt Category',
    { guardianPanExemptCategory: 'category', guardianPanExemptCategoryCode: 'code' },
    exemptCategory,
    { when: isExempt },
  ),
  text('guardianKraRefno', 'Guardian Applicant KRA Exempt Ref. No.', { when: isExempt }),
]);

export const guardianChecks: Check<UserForm>[] = [
  ['client_guardian_fname', isEmpty, 'Please enter client guardian first name.'],
  ['client_guardian_lname', isEmpty, 'Please enter client guardian last name.'],
  ['client_guardian_dob', validateDOB, 'Please select client guardian date of birth.'],
  ['clientGuardianRel', isEmpty, 'Please select client guardian relation.'],
  ['guardian_pan_exempt', isEmpty, 'Please select guardian pan exempt.'],
  ['clientGuardianPan', validatePANCardNumber, 'Please enter valid client guardian PAN.'],
  ['guardianKyc', isEmpty, 'Select Guardian KYC Type'],
  ['guardianCKyc', isEmpty, 'Enter Guardian CKYC number'],
  ['guardianPanExemptCategory', isEmpty, 'Please select guardian PAN exempt category.'],
  ['guardianKraRefno', isEmpty, 'Please select guardian KRA Refrence No.'],
];
