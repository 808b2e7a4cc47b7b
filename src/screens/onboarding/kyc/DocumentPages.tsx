import { useEffect } from 'react';

import { FormPage } from '@/components/form/FormPage';
import { usePage } from '@/session/draft';

import { documentForm, fatcaDataOf, fatcaForm, kycDataOf, withKnown } from './forms';
import { useKyc } from './kyc';

/** The investor's circumstances, as the register wants to know them. */
export function FormsPage({ isShown }: { isShown: boolean }) {
  const { draft, provider, run, say, goTo } = useKyc();
  const [form, change] = usePage(draft, 'form');
  useEffect(() => {
    if (isShown) change((now) => withKnown(now, draft.papers.getState()));
  }, [isShown, change, draft]);
  const next = () =>
    run(async () => {
      const kycData = kycDataOf(form, draft.papers.getState().accepted);
      say('Updating Data');
      await provider.save('kycdata', { type: 'kycdata', kycData });
      draft.papers.setState(({ accepted }) => ({ accepted: { ...accepted, kycData: JSON.stringify(kycData) } }));
      goTo(5);
    });
  return (
    <FormPage
      lead="A few facts that the law asks of every investor."
      page={documentForm}
      {...{ form, change }}
      onNext={next}
    />
  );
}

/** Public offices, and taxes in other countries. */
export function FatcaPage() {
  const { draft, provider, run, say, goTo } = useKyc();
  const [form, change] = usePage(draft, 'fatca');
  const next = () =>
    run(async () => {
      say('Updating Data');
      await provider.save('fatca', { type: 'fatca', fatcaData: fatcaDataOf(form) });
      goTo(6);
    });
  return (
    <FormPage
      lead="The law asks whether you hold a public office or pay tax outside India."
      page={fatcaForm}
      {...{ form, change }}
      onNext={next}
    />
  );
}
