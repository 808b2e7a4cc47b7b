import { passes, type Fault } from './messages';

/**
 * What a field is called in the checks of its form and as the `name` of its view, whatever the investor reads above it.
 * Fields of a wizard's page are called as their values are kept: `FieldOf` of `form/page.ts`.
 */
export type FieldName =
  | 'account'
  | 'amount'
  | 'bankMICR'
  | 'birthDate'
  | 'client'
  | 'confirmPassword'
  | 'count'
  | 'day'
  | 'email'
  | 'end'
  | 'frequency'
  | 'instrumentBranch'
  | 'instrumentDate'
  | 'instrumentNumber'
  | 'lots'
  | 'mandate'
  | 'message'
  | 'mobile'
  | 'newPassword'
  | 'oldPassword'
  | 'orderType'
  | 'otp'
  | 'pan'
  | 'password'
  | 'paymentMode'
  | 'personName'
  | 'price'
  | 'quantity'
  | 'queryType'
  | 'reInvest'
  | 'rtgsCode'
  /** Nobody fills it in: what is wrong with it is told at the button alone. */
  | 'scheme'
  | 'sipType'
  | 'start'
  | 'terms'
  | 'upi'
  | 'userName'
  | 'year';

/** What is wrong with a field, if anything is. */
export type FieldCheck<Name extends string = FieldName> = readonly [field: Name, fault: Fault];

type Checks = readonly FieldCheck<string>[];

/** A fault that the investor has been told, and the field under which it stands. */
export interface ToldFault {
  field: string;
  words: string;
}

/** A form's checks stand in their order, and the first that fails speaks. */
export function faultIn(checks: Checks): (ToldFault & { fault: Fault }) | undefined {
  for (const [field, fault] of checks) {
    if (fault !== undefined) return { field, fault, words: typeof fault === 'string' ? fault : fault.alert };
  }
  return undefined;
}

/** Tells the first fault, and hands it on for its field; nothing when there is none. */
export function tellFault(checks: Checks): ToldFault | undefined {
  const found = faultIn(checks);
  passes(found?.fault);
  return found;
}

/** What was told stands there until it is mended. Then it is for the next tap to say what else is wrong. */
export function stillWrong(told: ToldFault | undefined, checks: Checks) {
  const found = faultIn(checks);
  return told?.field === found?.field && told?.words === found?.words ? told : undefined;
}
