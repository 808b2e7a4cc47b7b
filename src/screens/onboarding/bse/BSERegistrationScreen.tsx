import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { TermsPage } from '@/components/form/TermsPage';
import { passes, showAlert } from '@/components/messages';
import { Page } from '@/components/Page';
import { askForPictures } from '@/components/permissions';
import { Wizard } from '@/components/Wizard';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { setAppState } from '@/session/appState';
import { openDraft, useDraft, type WizardDraft } from '@/session/draft';
import { AppNavigator, useParams } from '@/session/navigator';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { endRegistration, tellProblem } from '@/shared/onboarding/endRegistration';

import { isJoint } from './applicant';
import { declaration } from './known';
import { terms } from './lists';
import { BankPage, FatcaPage, HoldersPage, UserPage } from './pages';
import { blankPapers, pageKeys, type Papers } from './papers';
import { latestPages, openRecord, type Found } from './platformRecord';
import { openingPage, stepsOf } from './record';
import { register } from './register';

const changedElsewhere = 'Your registration has been changed on another phone. Please look at it once more.';
const sentElsewhere = 'Your registration has been sent from another phone.';

const pages = { user: UserPage, holders: HoldersPage, fatca: FatcaPage, bank: BankPage };

function Registration({ draft }: { draft: WizardDraft<Papers> }) {
  const { getState, setState } = draft.papers;
  const title = `${getExchangeFromLoginData()} Registration`;
  const steps = stepsOf(useStore(draft.papers, ({ user }) => isJoint(user)));
  const [record] = useState(() => openRecord(draft));
  const index = useStore(draft.papers, ({ known }) => known.page);
  const [isSaving, setIsSaving] = useState(false);
  const policy = useAnswer(terms());
  useEffect(askForPictures, []);

  const turnTo = (page: number) => setState(({ known }) => ({ known: { ...known, page } }));

  /** Nothing leaves this phone before the investor has seen what was done on another one. */
  async function tellNews(found: Found) {
    if (!AppNavigator.shows('BSERegistration')) return;
    if (found === 'changed') showAlert({ title: 'Message', message: changedElsewhere });
    if (found === 'sent') {
      draft.forget();
      await AppNavigator.navigate('Dashboard');
      showAlert({ title: 'Message', message: sentElsewhere });
    }
  }

  const goOn = (finished: number) => async () => {
    turnTo(finished + 1);
    setIsSaving(true);
    const found = await record.keep(finished);
    setIsSaving(false);
    await tellNews(found);
  };

  const [submit, isRegistering] = useAction(['exchange registration'], async () => {
    const found = await record.look();
    if (found === 'lost' || found === 'missing') return tellProblem();
    if (found !== 'same') return tellNews(found);
    // The last page, still on its way to the platform, may have come upon the news first.
    if (getState().known.page !== index) return undefined;
    // The exchange may have told meanwhile that nobody registers alone.
    const unfinished = openingPage(getState(), index);
    if (!passes(steps[unfinished]?.faultIn(getState()))) return turnTo(unfinished);
    return endRegistration(await register(getState()), 'BSERegistration', () => {
      record.end(index);
      draft.forget();
      setAppState({ bseInstructionsModal: true });
    });
  });

  return (
    <Wizard
      title={title}
      index={index}
      onGoBack={turnTo}
      busyWith={isRegistering ? 'Registering...' : undefined}
      status={isSaving ? 'Saving data' : undefined}
      pages={[
        ...steps.map((step, place) => {
          const View = pages[step.name];
          return {
            title: step.title,
            isDone: place < index,
            page: () => <View draft={draft} onNext={goOn(place)} />,
          };
        }),
        {
          title: declaration,
          page: () => <TermsPage terms={policy} refusal="Please accept Terms and Conditions check" onAccept={submit} />,
        },
      ]}
    />
  );
}

/** Registers the investor at the exchange through which they are to order, BSE or ICEX. */
export function BSERegistrationScreen() {
  const params = useParams('BSERegistration');
  const draft = useDraft(() => openDraft(blankPapers(), pageKeys), latestPages(params));
  if (!draft) return <Page title={`${getExchangeFromLoginData()} Registration`} isBusy />;
  return <Registration draft={draft} />;
}
