import { openDraft, type WizardDraft } from '@/session/draft';
import { asyncStorageKeys as keys } from '@/session/storage';
import { registrationFields } from '@/shared/partners/lending';

import type { Pictures } from './documents';
import { blank, type Form } from './registration';

/** What was typed lies over what the platform knows, also where something was emptied. */
const nothingTyped = {
  form: blank,
  isTyped: Object.fromEntries(registrationFields.map((field) => [field, false])) as Record<keyof Form, boolean>,
};

type Typed = typeof nothingTyped;

export const formOf = ({ form, isTyped }: Typed, known: Partial<Form> = {}) =>
  Object.fromEntries(
    registrationFields.map((field) => [field, isTyped[field] ? form[field] : (known[field] ?? blank[field])]),
  ) as Form;

const account = ['ifsc_code', 'bank_name', 'account_number'] as const;

/**
 * A bank account is one thing: who changes a part of it has seen the rest, which stays as it was shown. What the platform
 * knows belongs to its own branch alone.
 */
function accountBeside(changes: Partial<Form>, shown: Form, known: Partial<Form>) {
  if (!account.some((part) => part in changes)) return {};
  const isLeft = 'ifsc_code' in changes && shown.ifsc_code === known.ifsc_code;
  return Object.fromEntries(account.map((part) => [part, isLeft && shown[part] === known[part] ? '' : shown[part]]));
}

export function withTyped(typed: Typed, changes: Partial<Form>, known: Partial<Form> = {}): Typed {
  const fresh = { ...accountBeside(changes, formOf(typed, known), known), ...changes };
  return {
    form: { ...typed.form, ...fresh },
    isTyped: { ...typed.isTyped, ...Object.fromEntries(Object.keys(fresh).map((field) => [field, true])) },
  };
}

export interface Papers {
  typed: Typed;
  pictures: Pictures;
}

export type Draft = WizardDraft<Papers>;

export const openPapers = (): Draft =>
  openDraft<Papers>({ typed: nothingTyped, pictures: {} }, { typed: keys.lendingRegistrationData });
