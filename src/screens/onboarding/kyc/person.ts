import {
  choice,
  date,
  fact,
  isEmpty,
  isNoMobile,
  isShorterThan,
  ownView,
  text,
  waiting,
  type FormPageRules,
} from '@/components/form/page';
import { kycDocumentsTitle } from '@/config/tables/kyc';
import { validateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

import type { Identity, Paper, Personal } from './papers';

/** Besides what the investor types, the page draws what it has found out itself. */
export type PersonalForm = Personal & {
  isFetchingName?: boolean;
  /** The tax register's name is not for the investor to change. */
  isNameKnown?: boolean;
  isCaptchaAsked?: boolean;
};

const name = 'Name as Per PAN*';

export const personalForm: FormPageRules<PersonalForm> = {
  rows: [
    waiting(name, ['name'], { when: ({ isFetchingName }) => isFetchingName }),
    fact(name, ['name'], (form) => form.name, { when: ({ isNameKnown }) => isNameKnown }),
    text('name', name, { hint: 'Name', when: ({ isFetchingName, isNameKnown }) => !isFetchingName && !isNameKnown }),
    text('mobileNumber', 'Mobile Number', { keys: 'phone' }),
    text('email', 'Email Id', { keys: 'email' }),
    text('city', 'City'),
    ownView('CaptchaPicture', [], { when: ({ isCaptchaAsked }) => isCaptchaAsked }),
    text('captcha', 'Captcha Input', {
      hint: 'Enter Captcha',
      keys: 'digits',
      when: ({ isCaptchaAsked }) => isCaptchaAsked,
    }),
  ],
  checks: [
    ['name', isShorterThan(2), 'Name is too Short.'],
    ['mobileNumber', isNoMobile, 'Please enter 10 digit mobile number.'],
    ['email', validateEmail, 'Please enter valid email address.'],
    ['city', isShorterThan(2), 'Please enter city.'],
    ['captcha', isEmpty, 'Please enter captcha input text.'],
  ],
};

const isUnread = ({ isRead }: Paper) => !isRead;

const proofs = [{ title: kycDocumentsTitle.PAN_CARD }];

export const identityForm: FormPageRules<Identity> = {
  rows: [
    choice('Identity Proof Type', { documentType: 'title' }, proofs),
    ownView('PanCard', ['card']),
    text('name', 'Name'),
    text('fatherName', "Father's Name"),
    text('panNumber', 'Pan Number', { keys: 'capitals' }),
    date('dob', 'Date of Birth', { latest: 'adult' }),
  ],
  checks: [
    ['card', isUnread, 'Please enter correct PAN Card image.'],
    ['name', isShorterThan(2), 'Name is too Short.'],
    ['fatherName', isShorterThan(2), 'Father Name is too Short.'],
    ['panNumber', validatePANCardNumber, 'Enter correct PAN Number.'],
    ['dob', validateDOB, 'Please enter DOB in correct format DD/MM/YYYY'],
  ],
};
