import type { FieldCheck } from '@/components/faults';

export const forgotPasswordChecks = (userName: string, mobileNumber: string): FieldCheck[] => [
  ['userName', userName ? undefined : 'Please enter Username.'],
  ['mobile', mobileNumber ? undefined : 'Please enter correct mobile number.'],
];
