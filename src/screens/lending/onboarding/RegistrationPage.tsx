import { useMemo } from 'react';

import { FormPage } from '@/components/form/FormPage';
import { useAnswer, type Asked, type usePull } from '@/session/answers';
import { useDraftPage, type Change } from '@/session/draft';

import type { LendingMaster } from '../questions';

import { formOf, withTyped, type Draft } from './papers';
import { knownDetails, registrationForm, type Form } from './registration';

interface Props {
  draft: Draft;
  isRegistered: boolean;
  master: Asked<LendingMaster>;
  pulled: ReturnType<typeof usePull>;
  onRegister: (form: Form) => void;
}

/** Who the investor is, and the account to which the money goes back. */
export function RegistrationPage({ draft, isRegistered, master, pulled, onRegister }: Props) {
  const [typed, write] = useDraftPage(draft, 'typed');
  const known = useAnswer(isRegistered ? undefined : knownDetails(), { kept: 'once' });
  const form = formOf(typed, known.answer);
  const page = useMemo(() => registrationForm(master.answer), [master.answer]);
  const change: Change<Form> = (changes) =>
    write((now) => {
      const changed = typeof changes === 'function' ? changes(formOf(now, known.answer)) : changes;
      return withTyped(now, changed, known.answer);
    });
  return (
    <FormPage
      lead="The lending partner needs to know who you are and where your money goes back to."
      {...{ page, form, change }}
      lists={[{ ...master, ...pulled }]}
      next="Register"
      onNext={() => onRegister(form)}
    />
  );
}
