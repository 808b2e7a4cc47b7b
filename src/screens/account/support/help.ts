import type { FieldCheck } from '@/components/faults';
import type { LoginRecord } from '@/session/loginRecord';
import { capitalize } from '@/utils/text';
import { validateEmail } from '@/utils/validators';

export const queryTypes = ['Transaction', 'Services', 'Mobile App', 'Feedback', 'Other'] as const;

export interface HelpForm {
  name: string;
  moblieNo: string;
  email: string;
  queryType: string;
  message: string;
}

export const helpFormOf = ({ name, user_mobile = '', user_email = '' }: Partial<LoginRecord>): HelpForm => ({
  name: capitalize(name),
  moblieNo: user_mobile,
  email: user_email,
  queryType: '',
  message: '',
});

export const helpChecks = ({ name, moblieNo, email, queryType, message }: HelpForm): FieldCheck[] => [
  ['personName', name ? undefined : 'Please enter user name'],
  ['mobile', moblieNo ? undefined : 'Please enter moblie No'],
  ['mobile', moblieNo.length === 10 ? undefined : 'Please enter 10 digit mobile number.'],
  ['email', validateEmail(email) ? 'Please enter a valid Email Id.' : undefined],
  ['queryType', queryType ? undefined : 'Please select query type.'],
  ['message', message ? undefined : 'Please enter message'],
];
