import { useCallback, useEffect, useMemo } from 'react';

import { CustomButton } from '@/components/buttons';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import type { FormPageRules } from '@/components/form/page';
import { useAnswer, type Asked } from '@/session/answers';
import { useDraftPage, type WizardDraft } from '@/session/draft';

import { nameOfPAN } from '../panName';

import { withAllowedMode, withRegisteredName } from './applicant';
import { holdersForm } from './holdersForm';
import { allowedModes, countries, nomineeRelations, taxStatuses } from './lists';
import { bankForm, fatcaForm } from './moneyForms';
import { blankHolder, type Holders, type Papers, type User } from './papers';
import type { UserForm } from './parts';
import { userForm } from './userForm';

export interface PageProps {
  draft: WizardDraft<Papers>;
  onNext: () => void;
}

interface UserFieldsProps extends PageProps {
  page: FormPageRules<UserForm>;
  name: Asked<string>;
  allowedModes?: number;
  lists: Asked<unknown>[];
}

/** Every letter draws this anew, and nothing around it. */
function UserFields({ draft, page, name, allowedModes, lists, onNext }: UserFieldsProps) {
  const [user, change] = useDraftPage(draft, 'user');
  const withTold = useCallback(
    (written: User) => withAllowedMode(withRegisteredName(written, name.answer), allowedModes),
    [name.answer, allowedModes],
  );
  const form = useMemo(
    (): UserForm => ({ ...withTold(user), isFetchingPan: name.isAsking && !name.answer }),
    [user, withTold, name.answer, name.isAsking],
  );
  // What is told after the page has been left goes out as well, as it stands here by then.
  useEffect(() => change(withTold), [change, withTold]);
  const next = () => {
    change(withTold);
    onNext();
  };
  return (
    <FormPage
      lead="The exchange registers you as an investor. Please answer as it stands on your PAN card."
      {...{ page, form, change, lists }}
      onNext={next}
    />
  );
}

/** The applicant, the guardian of a minor, the address and the nominee. */
export function UserPage(props: PageProps) {
  const name = useAnswer(nameOfPAN());
  const statuses = useAnswer(taxStatuses());
  const modes = useAnswer(allowedModes());
  const relations = useAnswer(nomineeRelations());
  const places = useAnswer(countries());
  const page = useMemo(
    () =>
      userForm({
        taxStatuses: statuses.answer,
        countries: places.answer,
        nomineeRelations: relations.answer,
        allowedModes: modes.answer,
      }),
    [statuses.answer, places.answer, relations.answer, modes.answer],
  );
  return (
    <UserFields
      {...props}
      {...{ page, name }}
      allowedModes={modes.answer}
      lists={[statuses, places, relations, modes, name]}
    />
  );
}

/** A third holder comes empty and goes without a trace. */
const ThirdHolderButton = ({ form: { addthirdUser }, change }: OwnViewProps<Holders>) => (
  <CustomButton
    look="quiet"
    text={`${addthirdUser ? 'Remove' : 'Add'} Another Detail`}
    buttonStyle={{ marginTop: 16 }}
    onPress={() => change({ ...blankHolder('third', addthirdUser ? '' : 'Self'), addthirdUser: !addthirdUser })}
  />
);

const views = { ThirdHolderButton };

export function HoldersPage({ draft, onNext }: PageProps) {
  const [form, change] = useDraftPage(draft, 'holders');
  return (
    <FormPage
      lead="These people will own the investments together with you."
      page={holdersForm}
      {...{ form, change, views, onNext }}
    />
  );
}

export function FatcaPage({ draft, onNext }: PageProps) {
  const [form, change] = useDraftPage(draft, 'fatca');
  const places = useAnswer(countries());
  const page = useMemo(() => fatcaForm(places.answer), [places.answer]);
  return (
    <FormPage
      lead="The law asks every investor where they pay tax and where their money comes from."
      {...{ page, form, change, onNext }}
      lists={[places]}
    />
  );
}

export function BankPage({ draft, onNext }: PageProps) {
  const [form, change] = useDraftPage(draft, 'bank');
  return (
    <FormPage
      lead="Your investments are paid from this account, and what you withdraw arrives there."
      page={bankForm}
      {...{ form, change, onNext }}
    />
  );
}
