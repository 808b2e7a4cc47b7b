import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { TermsPage } from '@/components/form/TermsPage';
import { passes, showAlert } from '@/components/messages';
import { Page } from '@/components/Page';
import { askForPictures } from '@/components/permissions';
import { Wizard } from '@/components/Wizard';
import { kestraConstants } from '@/config/build';
import { bseConstants } from '@/config/tables/onboarding';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { setAppState } from '@/session/appState';
import { openDraft, restored, useDraft, type WizardDraft } from '@/session/draft';
import { useParams } from '@/session/navigator';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { endRegistration } from '@/shared/onboarding/endRegistration';
import { keepStep } from '@/shared/onboarding/steps';

import { isJoint } from './applicant';
import { arrived, latestPages, sending } from './known';
import { terms } from './lists';
import { BankPage, FatcaPage, HoldersPage, UserPage } from './pages';
import { blankPapers, pageKeys, type Papers } from './papers';
import { openingPage, recordOf, stepsOf } from './record';
import { register } from './register';

const declaration = 'Declaration';
const changedElsewhere = 'Your registration has been changed on another phone. Please look at it once more.';

const pages = { user: UserPage, holders: HoldersPage, fatca: FatcaPage, bank: BankPage };

function Registration({ draft, saved }: { draft: WizardDraft<Papers>; saved: number }) {
  const { getState, setState } = draft.papers;
  const title = `${getExchangeFromLoginData()} Registration`;
  const isWithOthers = useStore(draft.papers, ({ user }) => isJoint(user));
  const steps = stepsOf(isWithOthers);
  const [index, setIndex] = useState(() => openingPage(getState(), saved));
  const [isSaving, setIsSaving] = useState(false);
  const policy = useAnswer(terms());
  useEffect(askForPictures, []);

  async function keep(finished: number, papers?: Record<string, string>) {
    setIsSaving(true);
    const { end } = await keepStep({
      type: 'BSE',
      completedStep: steps[finished]?.title ?? declaration,
      stepNo: finished,
      state: { singleModeOfHolding: !isWithOthers },
      papers: { arnNumber: kestraConstants.arnNumber, optOut: bseConstants.optOut, ...papers },
    });
    setIsSaving(false);
    return end === 'accepted';
  }

  const goOn = (finished: number) => async () => {
    // With the first page go all: what was discarded may still lie at the platform.
    const copies = (finished ? [steps[finished]] : stepsOf(true)).map(({ copyOf }) => copyOf(getState()));
    const record = recordOf(getState(), finished + 1);
    setIndex(finished + 1);
    setState(sending(record, finished + 1));
    const isHeard = await keep(finished, {
      bseMainData: JSON.stringify(record),
      ...Object.fromEntries(copies.map(([key, copy]) => [key, JSON.stringify(copy)])),
    });
    if (isHeard) setState(arrived(record));
  };

  const [submit, isRegistering] = useAction(['exchange registration'], async () => {
    // Somebody may have gone on elsewhere while this page lay open.
    const others = await latestPages({})(getState());
    if (others) {
      setState(restored(blankPapers(), others));
      setIndex(openingPage(getState(), getState().known.pages));
      return showAlert({ title: 'Message', message: changedElsewhere });
    }
    // The exchange may have told meanwhile that nobody registers alone.
    const unfinished = openingPage(getState(), index);
    if (!passes(steps[unfinished]?.faultIn(getState()))) return setIndex(unfinished);
    await endRegistration(await register(getState()), 'BSERegistration', () => {
      keep(index);
      draft.forget();
      setAppState({ bseInstructionsModal: true });
    });
  });

  return (
    <Wizard
      title={title}
      index={index}
      onGoBack={(page) => {
        setIndex(page);
        setState(({ known }) => ({ known: { ...known, pages: page } }));
      }}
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
  return <Registration draft={draft} saved={Math.min(params.switchToStep ?? 0, draft.papers.getState().known.pages)} />;
}
