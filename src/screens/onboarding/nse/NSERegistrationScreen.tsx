import { useEffect, useState } from 'react';

import { TermsPage } from '@/components/form/TermsPage';
import { showToast } from '@/components/messages';
import { useOverlay } from '@/components/outside/useOverlay';
import { Page } from '@/components/Page';
import { askForPictures } from '@/components/permissions';
import { Wizard } from '@/components/Wizard';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { openDraft, useDraft, type WizardDraft } from '@/session/draft';
import { useParams } from '@/session/navigator';
import { asyncStorageKeys as keys, save } from '@/session/storage';
import { endRegistration } from '@/shared/onboarding/endRegistration';
import { forgetPapers } from '@/shared/onboarding/registration';

import { ChequePage, noChequeGiven } from './ChequePage';
import { masters, terms } from './masters';
import { BankPage, ClientPage, FatcaPage, NomineePage } from './pages';
import { blankPapers, noCheque, pageKeys, type Papers } from './papers';
import { openingPage } from './record';
import { register } from './register';

const title = 'NSE Onboarding';

const forms = [
  { title: 'Client Details', Form: ClientPage },
  { title: 'Nominee Details', Form: NomineePage },
  { title: 'Bank Details', Form: BankPage },
  { title: 'Fatca Details', Form: FatcaPage },
];
const chequePage = forms.length;

function Registration({ draft, saved }: { draft: WizardDraft<Papers>; saved: number }) {
  const { getState, setState } = draft.papers;
  const [index, setIndex] = useState(() => openingPage(getState(), saved));
  const lists = useAnswer(masters());
  const policy = useAnswer(terms());
  const [overlay, ask] = useOverlay();
  useEffect(askForPictures, []);

  const goTo = (next: number) => {
    setIndex(next);
    // A page that is left half typed has to open again. The last one asks for nothing: the cheque is seen before it goes.
    if (next <= chequePage) void save(keys.nseRegistrationStepCompleted, next - 1);
  };

  const [submit, isRegistering] = useAction(['exchange registration'], async () => {
    const sent = await register(getState());
    if (!sent) {
      setState({ cheque: noCheque });
      goTo(chequePage);
      return showToast(noChequeGiven);
    }
    return endRegistration(sent, 'NSERegistration', () => {
      forgetPapers('NSE');
      draft.forget();
    });
  });

  return (
    <Wizard
      title={title}
      process="NSE Registration"
      index={index}
      onGoBack={goTo}
      busyWith={isRegistering ? 'Registering...' : undefined}
      pages={[
        ...forms.map(({ title, Form }, place) => ({
          title,
          isDone: place < index,
          page: () => <Form draft={draft} masters={lists} onNext={() => goTo(place + 1)} />,
        })),
        {
          title: 'Upload Documents',
          isDone: chequePage < index,
          page: () => <ChequePage draft={draft} ask={ask} onNext={() => goTo(chequePage + 1)} />,
        },
        {
          title: 'Declaration',
          page: () => <TermsPage terms={policy} refusal="Please Accept Terms and Conditions." onAccept={submit} />,
        },
      ]}
    >
      {overlay}
    </Wizard>
  );
}

/** Opens an account with NSE for whoever is to order there. */
export function NSERegistrationScreen() {
  const { switchToStep = 0 } = useParams('NSERegistration');
  const draft = useDraft(() => openDraft(blankPapers(), pageKeys));
  if (!draft) return <Page title={title} isBusy />;
  return <Registration draft={draft} saved={switchToStep || 0} />;
}
