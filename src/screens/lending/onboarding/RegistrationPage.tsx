import { useMemo, useState } from 'react';

import { FormPage } from '@/components/form/FormPage';
import { useAnswer, type Asked, type usePull } from '@/session/answers';
import type { Change } from '@/session/draft';
import type { LendingInvestor } from '@/shared/partners/lending';

import type { LendingMaster } from '../questions';

import { blank, knownDetails, registrationForm, type Form } from './registration';

interface Props {
  investor: LendingInvestor | null;
  master: Asked<LendingMaster>;
  pulled: ReturnType<typeof usePull>;
  onRegister: (form: Form) => void;
}

/** The investor's answers lie over what the platform knows, also where something was emptied. */
export function RegistrationPage({ investor, master, pulled, onRegister }: Props) {
  const [typed, setTyped] = useState<Partial<Form>>({});
  const known = useAnswer(investor ? undefined : knownDetails(), { kept: 'once' });
  const form = { ...blank, ...known.answer, ...typed };
  const page = useMemo(() => registrationForm(master.answer), [master.answer]);
  const change: Change<Form> = (changes) =>
    setTyped((before) => ({
      ...before,
      ...(typeof changes === 'function' ? changes({ ...form, ...before }) : changes),
    }));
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
