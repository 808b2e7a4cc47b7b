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

export const withTyped = ({ form, isTyped }: Typed, changes: Partial<Form>): Typed => ({
  form: { ...form, ...changes },
  isTyped: { ...isTyped, ...Object.fromEntries(Object.keys(changes).map((field) => [field, true])) },
});

export interface Papers {
  typed: Typed;
  pictures: Pictures;
}

export type Draft = WizardDraft<Papers>;

export const openPapers = (): Draft =>
  openDraft<Papers>({ typed: nothingTyped, pictures: {} }, { typed: keys.lendingRegistrationData });
