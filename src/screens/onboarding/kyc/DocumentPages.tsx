import { useCallback, useMemo, useState } from 'react';
import { useStore } from 'zustand';

import { FormPage } from '@/components/form/FormPage';
import { useDraftPage, type Change } from '@/session/draft';

import { documentForm, fatcaDataOf, fatcaForm, kycDataOf, withKnown } from './forms';
import { useKyc } from './kyc';
import type { Form } from './papers';

/** The investor's circumstances, as the register wants to know them. */
export function FormsPage() {
  const { draft, provider, run, say, goTo } = useKyc();
  const [written, write] = useDraftPage(draft, 'form');
  const accepted = useStore(draft.papers, (papers) => papers.accepted);
  const personal = useStore(draft.papers, (papers) => papers.personal);
  const [inHand, setInHand] = useState<string[]>([]);
  const form = useMemo(() => withKnown(written, { accepted, personal }, inHand), [written, accepted, personal, inHand]);
  const change = useCallback<Change<Form>>(
    (changes) => {
      const changed = typeof changes === 'function' ? changes(draft.papers.getState().form) : changes;
      setInHand(Object.keys(changed));
      write(changed);
    },
    [draft, write],
  );
  const next = () =>
    run(async () => {
      const kycData = kycDataOf(form, accepted);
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
  const [form, change] = useDraftPage(draft, 'fatca');
  const next = () =>
    run(async () => {
      say('Updating Data');
      await provider.save('fatca', { type: 'fatca', fatcaData: fatcaDataOf(form) });
      // A "No" that was left as it stood is an answer too, and belongs to the phone's copy.
      change((answers) => ({ ...answers }));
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
