export const forgotPasswordFault = (userName: string, mobileNumber: string) => {
  if (!userName) return 'Please enter Username.';
  return mobileNumber ? undefined : 'Please enter correct mobile number.';
};
