import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FieldCheck } from '@/components/faults';
import type { LoginRecord } from '@/session/loginRecord';
import { investorIds } from '@/shared/partners/signedIn';
import { dayOf, getNSEFormattedDate } from '@/utils/dates';
import { fieldsOf, messageOf, textOf } from '@/utils/fields';
import { capitalize } from '@/utils/text';
import { isOfAge } from '@/utils/timing';
import { validatePANCardNumber, validatePhoneNumber } from '@/utils/validators';

export interface LoanForm {
  fullName: string;
  pan: string;
  /** DD-Mon-YYYY */
  dob: string;
}

export function formOfLogin({ name, user_pan: pan = '', user_dob }: Partial<LoginRecord>): LoanForm {
  const born = dayOf(user_dob);
  return { fullName: capitalize(name), pan, dob: born ? getNSEFormattedDate(born) : '' };
}

/** A number and the one-time password that was sent to it belong together, whatever is typed meanwhile. */
export interface SentPassword {
  mobileNumber: string;
  referenceId: string;
}

export const numberFault = (mobileNumber: string) =>
  validatePhoneNumber(mobileNumber) ? undefined : 'Please enter valid Phone Number';

export const sendPassword = (mobileNumber: string): Question<SentPassword & { message: string }> => ({
  url: API_URLS.generateOtp,
  json: { identifierValue: mobileNumber, identifierType: 'PHONE_NUMBER' },
  read: ifSet((reply) => ({
    mobileNumber,
    referenceId: textOf(fieldsOf(reply.data).referenceId),
    message: messageOf(reply),
  })),
});

export const checkPassword = (otp: string, { referenceId }: SentPassword): Question<string> => ({
  url: API_URLS.verifyOtpForLas,
  json: { otp, referenceId },
  read: ifSet(messageOf),
});

export const loanChecks = ({ fullName, pan, dob }: LoanForm): FieldCheck[] => [
  ['personName', fullName ? undefined : 'Enter your full name.'],
  ['pan', validatePANCardNumber(pan) ? 'Enter correct PAN Number.' : undefined],
  ['birthDate', dob ? undefined : 'Please select DOB'],
  ['birthDate', isOfAge(dob) ? undefined : 'You must be at least 18 years old.'],
];

/** What the investor hands in. */
export const papersOf = (form: LoanForm, { mobileNumber }: SentPassword) => ({
  ...form,
  pan: form.pan.toUpperCase(),
  mobileNumber,
});

/** Registers the investor with the lender, whose page for the identity check is the answer. */
export const registerForLoans = (form: LoanForm, checked: SentPassword): Question<string> => ({
  url: API_URLS.las.onboardInvestor,
  json: {
    ...investorIds(),
    ...papersOf(form, checked),
    referenceId: checked.referenceId,
  },
  read: ifSet(({ redirectionLinks }) => textOf(fieldsOf(redirectionLinks).kyc_verification)),
  reason: (reply) => textOf(reply.violationMessages) || messageOf(reply) || 'Problem in onboarding.',
});
