import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { sendAct } from '@/api/questions';
import { CardShapes, Unloaded } from '@/components/Answers';
import { showAlert, showToast, tellFailedAct } from '@/components/messages';
import { useOverlay } from '@/components/outside/useOverlay';
import { watchPictures } from '@/components/outside/watchPictures';
import { Page } from '@/components/Page';
import { askForPictures } from '@/components/permissions';
import { Wizard } from '@/components/Wizard';
import { useAction } from '@/session/actions';
import { refetchAnswer, usePull } from '@/session/answers';
import { useDraft } from '@/session/draft';
import { AppNavigator } from '@/session/navigator';
import { useFresh } from '@/session/useReturn';
import { pageMargin } from '@/theme/layout';
import { lendingInvestor, lendingStep, type LendingInvestor, type LendingStep } from '@/shared/partners/lending';

import { lendingMaster, silent } from '../questions';

import { DocumentsPage } from './DocumentsPage';
import { uploadOf } from './documents';
import { handIn } from './handIn';
import { openPapers, type Draft } from './papers';
import { RegistrationPage } from './RegistrationPage';
import { registrationOf, type Form } from './registration';
import { resendMail } from './resendMail';
import { VerificationPage } from './VerificationPage';

const title = 'Investor Onboarding';
const steps: readonly LendingStep[] = ['registration', 'documents', 'verification'];
const fiveMinutes = 300_000;

const Shapes = () => (
  <View style={{ padding: pageMargin }}>
    <CardShapes />
  </View>
);

/**
 * The page that the partner's record calls for. What has just been handed in counts as done until the next record says
 * more: it may get lost, or come late.
 */
function useStep(investor: LendingInvestor | null) {
  const [handedIn, setHandedIn] = useState<{ next: LendingStep; before: LendingInvestor | null }>();
  const step = handedIn?.before === investor && handedIn ? handedIn.next : lendingStep(investor);
  const goOn = (next: LendingStep) => setHandedIn({ next, before: investor });
  return [step, goOn] as const;
}

function Onboarding({ investor, draft }: { investor: LendingInvestor | null; draft: Draft }) {
  const master = useFresh(lendingMaster());
  const [step, goOn] = useStep(investor);
  const [restsUntil, setRestsUntil] = useState(0);
  const [overlay, ask] = useOverlay();
  const isInFront = useIsFocused();
  useEffect(askForPictures, []);
  useEffect(() => watchPictures(draft.papers, ({ pictures }) => Object.values(pictures)), [draft]);
  useEffect(() => {
    if (step !== 'registration') draft.forget();
  }, [step, draft]);
  useEffect(() => {
    if (step === 'done' && isInFront) void AppNavigator.replace('DuzOzeDashboard');
  }, [step, isInFront]);

  const pulled = usePull(() =>
    Promise.all([master.askAgain(), refetchAnswer({ ...lendingInvestor(), words: silent })]),
  );

  const [register, isRegistering] = useAction(['lending', 'register'], async (form: Form) => {
    const question = registrationOf(form);
    const isThere = await handIn({
      question,
      papers: question.json,
      what: 'Your registration',
      title: 'Registration Successful',
      isIn: Boolean,
    });
    if (!isThere) return;
    goOn('documents');
    await refetchAnswer(lendingInvestor());
  });

  const uploaded = investor?.uploadedDocuments ?? [];
  const types = master.answer?.documentTypes ?? [];
  const [upload, isUploading] = useAction(['lending', 'documents'], async () => {
    const { pictures } = draft.papers.getState();
    const pending = types.filter((type) => !uploaded.includes(type));
    const isThere = await handIn({
      question: await uploadOf(pending, pictures),
      papers: pending.map((type) => pictures[type]?.uri),
      what: 'Your documents',
      title: 'Document Uploaded',
      isIn: (record) => pending.every((type) => record?.uploadedDocuments.includes(type)),
    });
    if (!isThere) return;
    draft.papers.setState({ pictures: {} });
    goOn('verification');
    await refetchAnswer(lendingInvestor());
  });
  const goOnToMail = () => {
    showToast('All documents uploaded.');
    goOn('verification');
    pulled.pull();
  };

  const [resend, isSending] = useAction(['lending', 'mail'], async () => {
    const told = await sendAct(resendMail());
    if (told.end === 'gone') return;
    if (told.end !== 'accepted') {
      tellFailedAct(told);
      return pulled.pull();
    }
    showAlert({ title: 'Mail Sent Status:', message: told.answer });
    setRestsUntil(Date.now() + fiveMinutes);
  });

  const busyWith =
    (isRegistering && 'Registering') || (isUploading && 'Uploading Documents') || (isSending && 'Sending Mail...');
  const index = Math.max(0, steps.indexOf(step));
  const pages = [
    {
      title: 'Registration',
      page: () => <RegistrationPage {...{ draft, master, pulled }} isRegistered={!!investor} onRegister={register} />,
    },
    {
      title: 'Upload Documents',
      page: () =>
        master.isAsking && !master.answer ? (
          <Shapes />
        ) : (
          <DocumentsPage {...{ draft, types, uploaded, ask }} pulled={pulled} onUpload={upload} onDone={goOnToMail} />
        ),
    },
    {
      title: 'Verification',
      page: () => (
        <VerificationPage email={investor?.email ?? ''} restsUntil={restsUntil} pulled={pulled} onResend={resend} />
      ),
    },
  ];
  return (
    <Wizard
      title={title}
      process="Onboarding"
      // What the partner has is not for the app to change.
      pages={pages.map((page, place) => ({ ...page, isDone: place < index, isLocked: place !== index }))}
      index={index}
      onGoBack={() => {}}
      busyWith={busyWith || undefined}
    >
      {overlay}
    </Wizard>
  );
}

/** The way to the lending partner: registration, papers, and a yes by mail. */
export function LendingOnboardingScreen() {
  const investor = useFresh({ ...lendingInvestor(), words: silent }, { fromOutside: true });
  const draft = useDraft(openPapers);
  if (investor.answer !== undefined && draft) return <Onboarding investor={investor.answer} draft={draft} />;
  return (
    <Page title={title}>{investor.isMissing ? <Unloaded what="Your status" asked={investor} /> : <Shapes />}</Page>
  );
}
