import { KYCHolderOptions, minorTaxStatusCode, mohWithSingleValues } from '@/config/tables/bseRegistration';
import { getLoginData } from '@/session/sessionStore';
import { textOf } from '@/utils/fields';
import { arrangeName } from '@/utils/text';

import { blankExemption, blankForeignAddress, blankGuardian, ownName, type User } from './papers';

/** The platform's word for it that nobody may register alone. */
export const onlyJoint = 3;

export const isMinor = ({ taxStatusCode }: User) => taxStatusCode === minorTaxStatusCode;

export const isAdult = (user: User) => !isMinor(user);

/** Whoever does not hold alone has somebody beside them. */
export const isJoint = ({ mohCode }: User) => mohCode !== '' && mohCode !== mohWithSingleValues[0].mohCode;

/**
 * The name that the tax register has for the PAN of whoever signed in, as long as that is the PAN on the page. For a
 * minor it is the guardian's, whose name must not stand on the child's papers.
 */
export function withRegisteredName(user: User, name = ''): User {
  const asked = textOf(getLoginData().user_pan);
  if (!name || isMinor(user) || user.panNumber.toUpperCase() !== asked.toUpperCase()) return user;
  const { firstName, middleName, lastName } = arrangeName(name);
  return {
    ...user,
    primaryHolderFirstName: firstName,
    primaryHolderMiddleName: middleName,
    primaryHolderLastName: lastName,
    isNameFetchedByPAN: true,
  };
}

/** "Single" may have been chosen before it was known that nobody may register alone. */
export const withAllowedMode = (user: User, allowedModes?: number): User =>
  allowedModes === onlyJoint && user.mohCode === mohWithSingleValues[0].mohCode
    ? { ...user, mohName: '', mohCode: '' }
    : user;

/** What a new tax status makes of the answers that were given under the former one. */
export function underTaxStatus({ name, code }: { name: string; code: string }, user: User): Partial<User> {
  const isForMinor = code === minorTaxStatusCode;
  const isNRI = name.includes('NRI');
  const [{ holderType, holderCode }] = KYCHolderOptions;
  return {
    isNRI,
    ...(!isNRI && blankForeignAddress),
    guardianKycType: isForMinor ? holderType : '',
    guardianKyc: isForMinor ? holderCode : '',
    guardianCKyc: '',
    ...blankExemption,
    ...(isAdult(user) && blankGuardian),
    ...(isForMinor && user.isNameFetchedByPAN && ownName()),
    ...(isForMinor && isJoint(user) && { mohName: '', mohCode: '' }),
  };
}

/** The guardian's own PAN is the one of the account, unless it is exempt. */
export const underExemption = ({ code }: { code: string }): Partial<User> =>
  code === 'N' ? { ...blankExemption, clientGuardianPan: textOf(getLoginData().user_pan) } : { clientGuardianPan: '' };

/** A copy of the moment: what either side changes later stays its own. */
export const sameAsApplicant = (isSame: boolean, user: User): Partial<User> => ({
  nominee1_email: isSame ? user.email : '',
  nominee1_mobile: isSame ? user.mobileNumber : '',
  nominee1_address1: isSame ? user.address : '',
  nominee1_city: isSame ? user.city : '',
  nominee1_pincode: isSame ? user.pincode : '',
  nominee1_country: isSame ? user.countryName : '',
});
