import { restored } from '@/session/draft';
import type { RouteParams } from '@/session/routes';
import { quietAnswer } from '@/shared/onboarding/registration';
import { savedBSEStep } from '@/shared/onboarding/steps';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

import { isJoint } from './applicant';
import { blankPapers, stepKeys, type Papers } from './papers';
import { openingPage, stepsOf } from './record';

type Name = keyof typeof stepKeys;

const names = Object.keys(stepKeys) as Name[];

/** The step that ends a registration. */
export const declaration = 'Declaration';

/** A page as one text, however the platform writes its numbers and what is empty. */
const inWords = (page: unknown) =>
  JSON.stringify(
    Object.entries(fieldsOf(page))
      .map(([name, value]) => [name, textOf(value)])
      .filter(([, value]) => value)
      .sort(),
  );

const nothing = inWords({});

const ofEach = <Value>(write: (name: Name) => Value) =>
  Object.fromEntries(names.map((name) => [name, write(name)])) as Record<Name, Value>;

/** Some pages, as the investor has seen them. */
type Copies = Partial<Record<Name, object>>;

/** The pages under the names by which the platform keeps them. */
export const textsOf = (copies: Copies) =>
  Object.fromEntries(Object.entries(copies).map(([name, copy]) => [stepKeys[name as Name], JSON.stringify(copy)]));

/**
 * What goes with a finished page: itself, and what the platform has missed of those before it. Once the registration was
 * begun anew, all pages go until that is heard: what was discarded still lies there.
 */
export function copiesFor(papers: Papers, finished: number): Copies {
  const { known, user } = papers;
  const steps = known.isRestarted ? stepsOf(true) : stepsOf(isJoint(user)).slice(0, finished + 1);
  const copies = steps.map(({ name, copyOf }) => [name, copyOf(papers)] as const);
  return Object.fromEntries(
    copies.filter(([name, copy], place) => place === finished || known.isRestarted || known[name] !== inWords(copy)),
  );
}

/** These pages are on their way to the platform, which may hold them from now on. */
export const sending =
  (copies: Copies) =>
  ({ known }: Papers) => ({
    known: { ...known, ...ofEach((name) => known[name] + (copies[name] ? `\n${inWords(copies[name])}` : '')) },
  });

/** The platform holds these pages, and none that this phone has sent before. */
export const arrived =
  (copies: Copies, step: string) =>
  ({ known }: Papers) => ({
    known: {
      ...known,
      ...ofEach((name) => (copies[name] ? inWords(copies[name]) : known[name])),
      step,
      isRestarted: false,
    },
  });

export const stepIn = (record: Fields) => textOf(record.completedStep) || 'none';

/** The first look at the platform's record: all later ones are compared with it. */
export const firstSeen = ({ known }: Papers, record: Fields) => ({
  known: { ...known, ...ofEach((name) => inWords(record[stepKeys[name]]) + known[name]), step: stepIn(record) },
});

/**
 * Takes over what another phone has changed. What was typed here counts only while the platform holds what this phone
 * last knew of that page. The first page that was changed opens, unless an earlier one is open.
 */
export function caughtUp(papers: Papers, record: Fields) {
  const { known } = papers;
  const held = ofEach((name) => inWords(record[stepKeys[name]]));
  const changed = names.filter((name) => held[name] !== nothing && !known[name].split('\n').includes(held[name]));
  const blank = blankPapers();
  const latest = changed.map((name) => [name, restored<object>(blank[name], record[stepKeys[name]])]);
  const pages: Papers = { ...papers, ...Object.fromEntries(latest) };
  const first = stepsOf(isJoint(pages.user)).findIndex(({ name }) => changed.includes(name));
  const page = first < 0 ? known.page : openingPage(pages, Math.min(first, known.page));
  const texts = ofEach((name) => (changed.includes(name) ? held[name] : known[name]));
  return { isChanged: first >= 0, papers: { ...pages, known: { ...known, ...texts, step: stepIn(record), page } } };
}

/** Milliseconds that anybody waits for the platform's record. */
export const patience = 10_000;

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
    const blank = blankPapers();
    if (isRestart) return { ...blank, known: { ...firstSeen(blank, record).known, isRestarted: true } };
    const { papers } = caughtUp(copies, record);
    return openedAt(isNew ? switchToStep : Math.min(switchToStep, papers.known.page), papers);
  };
