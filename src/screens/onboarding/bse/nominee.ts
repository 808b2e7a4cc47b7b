import {
  block,
  choice,
  date,
  fact,
  isEmpty,
  isNoMobile,
  isShorterThan,
  note,
  suggest,
  text,
  tick,
  title,
  yesOrNo,
  type Check,
} from '@/components/form/page';
import { nomineeIDTypes } from '@/config/tables/nominees';
import { isWrongAs, nomineeIDRows } from '@/shared/onboarding/nomineeID';
import { validateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

import { isAdult, sameAsApplicant } from './applicant';
import { blankNominee } from './papers';
import { pincodeField, type UserForm, type UserLists } from './parts';

const isNomineeMinor = ({ nomineeMinorFlag }: UserForm) => nomineeMinorFlag === 'Y';

/** Whoever is named has to be described; a minor names nobody. */
export const nomineeRows = (relations: UserLists['nomineeRelations']) =>
  block<UserForm>(isAdult, [
    title('Nominee'),
    note('If the Nominee field is left blank, you will be considered as opting out of the nominee process.'),
    text('nomineeName', 'Nominee Name', { also: (name, { nomineeName }) => (name && nomineeName ? {} : blankNominee) }),
    ...block<UserForm>(
      ({ nomineeName }) => nomineeName,
      [
        choice('Nominee Relation', { nomineeRelation: 'value' }, relations, { shown: 'title' }),
        fact('Nominee Percentage (%)', [], ({ nomineePercent }) => `${nomineePercent}%`),
        choice('Is Nominee Minor', { nomineeMinorFlag: 'code' }, yesOrNo, {
          shown: 'name',
          look: 'buttons',
          also: ({ code }) => (code === 'N' ? { nomineeDOB: '', nomineeGuardian: '' } : {}),
        }),
        date('nomineeDOB', 'Date of Birth', { latest: 'today', when: isNomineeMinor }),
        text('nomineeGuardian', 'Nominee Guardian Name', { when: isNomineeMinor }),
        ...nomineeIDRows<UserForm>(nomineeIDTypes, 'Last 4 digit of your Aadhar xxxxxxxx0000'),
        tick('isNomineeSameAsApplicant', 'Detail same as applicant', { also: sameAsApplicant }),
        text('nominee1_email', 'Nominee Email', { keys: 'email' }),
        text('nominee1_mobile', 'Nominee Mobile Number', { keys: 'phone' }),
        text('nominee1_address1', 'Nominee Address'),
        suggest('nominee1_pincode', 'Nominee Pincode', {
          ...pincodeField,
          // A nominee may live abroad, where it can have letters.
          keys: 'code',
          take: ({ pincode, city, countryName }) => ({
            nominee1_pincode: pincode,
            nominee1_city: city,
            nominee1_country: countryName,
          }),
        }),
        text('nominee1_city', 'Nominee City'),
        text('nominee1_country', 'Nominee Country'),
      ],
    ),
  ]);

export const nomineeChecks: Check<UserForm>[] = [
  ['nomineeRelation', isEmpty, 'Please enter nominee relation.'],
  ['nomineeDOB', validateDOB, 'Please select minor nominee date of birth.'],
  ['nomineeGuardian', isEmpty, 'Please enter nominee gaurdian name.'],
  ['nominee1_id_type', isEmpty, 'Please enter nominee ID type.'],
  ['nominee1_id_number', isWrongAs('1', validatePANCardNumber), 'Please enter valid nominee PAN No.'],
  ['nominee1_id_number', isWrongAs('2', isShorterThan(4)), 'Please enter last four digit of nominee AADHAR No.'],
  ['nominee1_id_number', isWrongAs('3', isShorterThan(5)), 'Please enter valid nominee DRIVING LICENSE.'],
  ['nominee1_email', validateEmail, 'Please enter nominee email address.'],
  ['nominee1_mobile', isNoMobile, 'Please enter nominee mobile number.'],
  ['nominee1_address1', isShorterThan(2), 'Please enter nominee address.'],
  ['nominee1_pincode', isEmpty, 'Please enter nominee pincode.'],
  ['nominee1_city', isShorterThan(2), 'Please enter nominee city.'],
  ['nominee1_country', isEmpty, 'Please enter nominee country.'],
];
