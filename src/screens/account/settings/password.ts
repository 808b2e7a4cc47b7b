import { firstFault } from '@/components/messages';

export interface NewPassword {
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
}

/** What makes a good password is for the platform to say. */
export const passwordFault = ({ oldPassword, newPassword, confirmPassword }: NewPassword) =>
  firstFault(
    oldPassword ? undefined : 'Please enter old password',
    newPassword ? undefined : 'Please enter new password',
    confirmPassword ? undefined : 'Please enter confirm password ',
    newPassword === confirmPassword ? undefined : "Password don't match",
  );
