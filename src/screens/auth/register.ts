import type { FieldCheck } from '@/components/faults';
import { kestraConstants } from '@/config/build';
import { textOf, type Fields } from '@/utils/fields';
import { validateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

export interface RegisterData {
  panNo: string;
  name: string;
  emailId: string;
  moblieNo: string;
  dateOfBirth: string;
}

export interface RegisterForm extends RegisterData {
  /** The name was asked for, with whatever outcome, so the other fields show. */
  isLookedUp: boolean;
  /** The name comes from the platform and stays as it is. */
  isNameKnown: boolean;
}

/** A PAN belongs to one person, so a changed one starts the form anew. */
export const formForPan = (panNo = ''): RegisterForm => ({
  panNo,
  name: '',
  emailId: '',
  moblieNo: '',
  dateOfBirth: '',
  isLookedUp: false,
  isNameKnown: false,
});

/** A name that comes after the PAN has changed again is somebody else's. */
export const withNameOf = (form: RegisterForm, panNo: string, name?: string): RegisterForm =>
  form.panNo === panNo ? { ...form, name: name || '', isLookedUp: true, isNameKnown: Boolean(name) } : form;

export function registerChecks({
  panNo,
  name,
  emailId,
  moblieNo,
  dateOfBirth,
  isLookedUp,
}: RegisterForm): FieldCheck[] {
  const isPanWrong = validatePANCardNumber(panNo);
  if (!isLookedUp) return [['pan', isPanWrong ? 'Please enter correct PAN Card details.' : undefined]];
  return [
    ['pan', isPanWrong ? 'Please enter correct PAN Number.' : undefined],
    ['personName', name ? undefined : 'Please enter user name'],
    ['email', validateEmail(emailId) ? 'Please enter a valid email id' : undefined],
    ['mobile', moblieNo ? undefined : 'Please enter moblie number'],
    ['birthDate', validateDOB(dateOfBirth) ? 'Please select date of birth.' : undefined],
  ];
}

export const panFields = (panNo: string) => ({ arn_id: kestraConstants.arnID, pan_number: panNo });

export const registerFields = ({ panNo, name, emailId, moblieNo, dateOfBirth }: RegisterData) => ({
  arn_id: kestraConstants.arnID,
  arn_no: kestraConstants.arnNumber,
  name: name.trim(),
  email_id: emailId.trim(),
  mobile_number: moblieNo,
  pan_number: panNo,
  dob: dateOfBirth,
});

export const verifyFields = ({ panNo, name, emailId, moblieNo, dateOfBirth }: RegisterData, otp: string) => ({
  arnId: kestraConstants.arnID,
  emailId,
  name,
  mobileNumber: moblieNo,
  panNumber: panNo,
  dob: dateOfBirth,
  otpNumber: otp,
});

/** Whoever has an account already gets its user name and password for the login form. */
export function existingAccount({ userName, Password }: Fields) {
  const account = { userName: textOf(userName), password: textOf(Password) };
  return account.userName && account.password ? account : undefined;
}
