import { sendQuestion } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { kestraConstants } from '@/config/build';
import { bseConstants } from '@/config/tables/onboarding';
import type { WizardDraft } from '@/session/draft';
import type { RouteParams } from '@/session/routes';
import { quietAnswer } from '@/shared/onboarding/registration';
import { keepStep, savedBSEStep } from '@/shared/onboarding/steps';

import { isJoint } from './applicant';
import {
  arrived,
  caughtUp,
  copiesFor,
  declaration,
  firstSeen,
  noStep,
  sending,
  stepIn,
  type Copies,
  type Name,
} from './known';
import { blankPapers, stepKeys, type Papers } from './papers';
import { openingPage, recordOf, stepsOf } from './record';

/** Milliseconds for which the wizard waits for the platform's record before it opens. */
const patience = 10_000;

/** The pages, opened at one of them, but not behind one that lacks something. */
const openedAt = (page: number, papers: Papers): Papers => ({
  ...papers,
  known: { ...papers.known, page: openingPage(papers, page) },
});

/**
 * What the wizard opens with: the pages as they were left on this phone, but for what somebody has changed elsewhere. On
 * a new phone all is the platform's. Whoever comes to the first page may have gone on elsewhere as well.
 */
export const latestPages =
  ({ switchToStep = 0, onboardingData, isRestart }: NonNullable<RouteParams['BSERegistration']>) =>
  async (copies: Papers) => {
    const isNew = !copies.known.step;
    const saved = onboardingData || isNew ? undefined : await quietAnswer({ ...savedBSEStep(), timeout: patience });
    const record = onboardingData ?? saved?.onboardingData;
    if (!record) return openedAt(Math.min(switchToStep, copies.known.page), copies);
    const { papers } = caughtUp(copies, record);
    // What was known stays known: a page of the discarded wizard may still be on its way.
    if (isRestart) return { ...blankPapers(), known: { ...papers.known, page: 0, isRestarted: true } };
    return openedAt(isNew ? switchToStep : Math.min(switchToStep, papers.known.page), papers);
  };

const stepAt = ({ user }: Papers, finished: number) => ({
  type: 'BSE' as const,
  completedStep: stepsOf(isJoint(user))[finished]?.title ?? declaration,
  stepNo: finished,
  state: { singleModeOfHolding: !isJoint(user) },
  papers: { arnNumber: kestraConstants.arnNumber, optOut: bseConstants.optOut },
});

/** The pages under the names by which the platform keeps them. */
const keptTexts = (copies: Copies) =>
  Object.fromEntries(Object.entries(copies).map(([name, copy]) => [stepKeys[name as Name], JSON.stringify(copy)]));

/**
 * What a look at the platform's record finds. Pages that another phone has `changed` are taken over at once. A record
 * that this phone knows of is `missing` where the platform says that it has none, or does not show it.
 */
export type Found = 'same' | 'changed' | 'sent' | 'missing' | 'lost' | 'gone';

/** What was begun last, also in a wizard that has been left since. */
let last: Promise<unknown> = Promise.resolve();

/** The platform's record of the registration, in which the investor's other phones write as well. */
export function openRecord({ papers }: WizardDraft<Papers>) {
  const { getState, setState } = papers;
  const owner = currentSession();
  /** How often something was taken over from another phone. */
  let changes = 0;

  async function look(): Promise<Found> {
    const { known: asked } = getState();
    const told = await sendQuestion(savedBSEStep());
    if (told.end === 'lost' || told.end === 'gone') return told.end;
    const now = getState();
    if (told.end === 'refused' && asked.step && asked.step !== noStep) return 'missing';
    const record = told.end === 'accepted' ? told.answer.onboardingData : {};
    if (!asked.step) {
      if (!now.known.step) setState(firstSeen(now, record));
      return 'same';
    }
    if (stepIn(record) === declaration && asked.step !== declaration) return 'sent';
    const { isChanged, papers } = caughtUp(now, record, asked);
    setState(papers);
    if (isChanged) changes++;
    return isChanged ? 'changed' : 'same';
  }

  /** One after the other, so that nothing earlier covers what is there. Whoever signs in meanwhile is somebody else. */
  function inTurn<Result>(act: () => Promise<Result>) {
    const mine = last.then<Result | 'gone'>(() => (owner === currentSession() ? act() : 'gone'));
    last = mine;
    return mine;
  }

  /** A finished page goes there, unless another phone has been at work since the last look. */
  function keep(finished: number) {
    const papers = getState();
    const copies = copiesFor(papers, finished);
    const step = stepAt(papers, finished);
    const bseMainData = JSON.stringify(recordOf(papers, finished + 1));
    const changesBefore = changes;
    setState(sending(copies));
    return inTurn(async () => {
      const found = await look();
      // What was finished before a change, and still waited, would cover it.
      if (changes > changesBefore) return found;
      // A missing record begins anew with this page.
      if (found !== 'same' && found !== 'missing') return found;
      const { end } = await keepStep({ ...step, papers: { ...step.papers, bseMainData, ...keptTexts(copies) } });
      if (end === 'accepted') setState(arrived(copies, step.completedStep));
      return found;
    });
  }

  return {
    look,
    keep,

    /** The exchange has the registration. The platform gets what it has missed: whoever registers anew begins with that. */
    end(finished: number) {
      if (Object.keys(copiesFor(getState(), finished)).length) void keep(finished - 1);
      void inTurn(() => keepStep(stepAt(getState(), finished)));
    },
  };
}
