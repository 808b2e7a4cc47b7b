import { useEffect, useState } from 'react';

import { showAlert, showToast } from '@/components/messages';
import { useOverlay } from '@/components/outside/useOverlay';
import { watchPictures } from '@/components/outside/watchPictures';
import { Page } from '@/components/Page';
import type { TabbedPage } from '@/components/TabbedPages';
import { Wizard } from '@/components/Wizard';
import { useAction } from '@/session/actions';
import { openDraft, useDraft, type WizardDraft } from '@/session/draft';
import { AppNavigator, useParams } from '@/session/navigator';
import { kycPageKeys } from '@/shared/onboarding/kyc';
import { keepStep, videoKYCMenu } from '@/shared/onboarding/steps';
import { fieldsOf, textOf } from '@/utils/fields';

import { AddressPage, CorrespondancePage } from './AddressPage';
import { FatcaPage, FormsPage } from './DocumentPages';
import { useFacts } from './facts';
import { IdentityPage } from './IdentityPage';
import { KycContext, type Kyc } from './kyc';
import { blankPapers, fatcaPage, papersIn, passing, picturesOf, type Papers } from './papers';
import { PersonalPage } from './PersonalPage';
import { PhotoPage, SignaturePage } from './PicturePages';
import { openPlace } from './place';
import { Halt, openProvider, somethingWrong, type Session } from './provider';
import { openingPage } from './record';
import { ThankYou } from './ThankYou';
import { useNextStep } from './nextStep';
import { VideoPage } from './VideoPage';

const title = 'Video KYC';

/** The logins as the platform keeps them for the next phone. */
function stateOf({ channelObject, onboardingObject, investorObject }: Session) {
  const { grants: _, ...investor } = investorObject;
  return {
    channelObject: JSON.stringify(channelObject),
    onboardingObject: JSON.stringify({ id: onboardingObject.id }),
    investorObject: JSON.stringify(investor),
  };
}

function VideoKYC({ draft, saved, session }: { draft: WizardDraft<Papers>; saved: number; session: Session }) {
  const { getState, setState } = draft.papers;
  const [provider] = useState(() => openProvider(session));
  const [index, setIndex] = useState(() => {
    setState((papers) => papersIn(textOf(session.onboardingObject.id), papers));
    // The next resume may begin at an earlier page, and these questions are still to be answered then.
    if (saved > fatcaPage) setState(({ fatca }) => ({ fatca: { ...fatca } }));
    return openingPage(saved, getState().accepted, session);
  });
  const [isFromDigiLocker, setIsFromDigiLocker] = useState(false);
  const [isLoggingIn, setIsLoggingIn] = useState(index === 0);
  const [text, say] = useState('');
  const [showThankYou, setShowThankYou] = useState(false);
  const [overlay, ask] = useOverlay();
  const facts = useFacts();
  const [place] = useState(openPlace);
  const { goOn, isGoingOn, goHome } = useNextStep();

  useEffect(() => watchPictures(draft.papers, picturesOf), [draft]);
  useEffect(() => provider.close, [provider]);
  useEffect(() => {
    if (!isLoggingIn) return;
    provider
      .channel()
      .catch((halt: Halt) => showToast(halt.message))
      .finally(() => setIsLoggingIn(false));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only whoever begins logs in
  }, []);

  const keep = (completedStep: string, stepNo: number) =>
    keepStep({ type: 'Video KYC', completedStep, stepNo, state: stateOf(provider.session()) });

  const [run, isBusy] = useAction<Parameters<Kyc['run']>[0]>(['video KYC'], async (work) => {
    try {
      await work();
    } catch (failure) {
      showToast(failure instanceof Halt ? failure.message : somethingWrong, 2, 'center', true);
    } finally {
      say('');
    }
  });

  const goTo = (next: number) => {
    setIndex(next);
    void keep(videoKYCMenu[next - 1] ?? '', next);
  };

  const [finish] = useAction(['video KYC done'], async (_, isInFront) => {
    draft.forget();
    setShowThankYou(true);
    // Whoever has left meanwhile wants to know as well, and the wizard opened anew has nothing left to do.
    if (!isInFront()) {
      if (AppNavigator.shows('VideoKYCDashboard')) await AppNavigator.navigate('Dashboard');
      showAlert({ title, message: 'Your video verification has been completed successfully' });
    }
    await keep('Aadhar Verification', 10);
  });

  const goBack = (earlier: number) => {
    const isSame = !getState().accepted.hasOwnCorrespondance;
    if (earlier === 3 && isSame) showToast('Corresponding address same as Address');
    else goTo(earlier);
  };

  const kyc: Kyc = { draft, provider, ask, run, say, facts, place, goTo };
  const pages: Record<(typeof videoKYCMenu)[number], TabbedPage['page']> = {
    'Personal Information': () => <PersonalPage />,
    Identity: () => <IdentityPage />,
    Address: () => <AddressPage setIsFromDigiLocker={setIsFromDigiLocker} />,
    'Correspondance Address': () => <CorrespondancePage />,
    Forms: () => <FormsPage />,
    Fatca: () => <FatcaPage />,
    Signature: () => <SignaturePage />,
    Photo: () => <PhotoPage />,
    Video: (isShown) => <VideoPage isShown={isShown} isFromDigiLocker={isFromDigiLocker} onDone={finish} />,
  };
  return (
    <KycContext value={kyc}>
      <Wizard
        title={title}
        index={index}
        onGoBack={goBack}
        busyWith={isBusy ? text : undefined}
        status={isLoggingIn ? 'Logging in...' : undefined}
        pages={videoKYCMenu.map((name, place) => ({
          title: name,
          page: pages[name],
          isDone: place < index,
          isLocked: place === 0,
        }))}
      >
        {overlay}
        <ThankYou showThankYou={showThankYou} isBusy={isGoingOn} close={goOn} goHome={goHome} />
      </Wizard>
    </KycContext>
  );
}

/** Leads the investor through the check of their identity, from their name to the signed contract. */
export function VideoKYCDashboardScreen() {
  const { switchToStep = 0, channelObject, onboardingObject, investorObject } = useParams('VideoKYCDashboard');
  const [session] = useState<Session>(() => ({
    channelObject: fieldsOf(channelObject),
    onboardingObject: fieldsOf(onboardingObject),
    investorObject: fieldsOf(investorObject),
  }));
  const draft = useDraft(() => openDraft(blankPapers(switchToStep), kycPageKeys, passing));
  if (!draft) return <Page title={title} isBusy />;
  return <VideoKYC draft={draft} saved={switchToStep || 0} session={session} />;
}
