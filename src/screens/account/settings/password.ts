import type { FieldCheck } from '@/components/faults';

export interface NewPassword {
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
}

/** What makes a good password is for the platform to say. */
export const passwordChecks = ({ oldPassword, newPassword, confirmPassword }: NewPassword): FieldCheck[] => [
  ['oldPassword', oldPassword ? undefined : 'Please enter old password'],
  ['newPassword', newPassword ? undefined : 'Please enter new password'],
  ['confirmPassword', confirmPassword ? undefined : 'Please enter confirm password '],
  ['confirmPassword', newPassword === confirmPassword ? undefined : "Password don't match"],
];
