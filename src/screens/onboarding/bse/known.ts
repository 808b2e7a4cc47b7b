import { restored } from '@/session/draft';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

import { isJoint } from './applicant';
import { blankPapers, stepKeys, type Papers } from './papers';
import { openingPage, stepsOf } from './record';

export type Name = keyof typeof stepKeys;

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
export type Copies = Partial<Record<Name, object>>;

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

/** The platform holds this copy by now, or one that was sent after it, but none that was sent before. */
const heldSince = (copy: string, sent: string) => copy + sent.split(copy).slice(1).join(copy);

/** These pages have arrived. Meanwhile newer ones may have left. */
export const arrived =
  (copies: Copies, step: string) =>
  ({ known }: Papers) => ({
    known: {
      ...known,
      ...ofEach((name) => (copies[name] ? heldSince(inWords(copies[name]), known[name]) : known[name])),
      step,
      isRestarted: false,
    },
  });

/** The platform has no finished page. */
export const noStep = 'none';

export const stepIn = (record: Fields) => textOf(record.completedStep) || noStep;

/** The first look at the platform's record: all later ones are compared with it. */
export const firstSeen = ({ known }: Papers, record: Fields) => ({
  known: { ...known, ...ofEach((name) => inWords(record[stepKeys[name]]) + known[name]), step: stepIn(record) },
});

/**
 * Takes over what another phone has changed. What was typed here counts only while the platform holds what this phone
 * last knew of that page, or knew when it `asked`: a page may have arrived since. The first page that was changed opens,
 * unless an earlier one is open.
 */
export function caughtUp(papers: Papers, record: Fields, asked = papers.known) {
  const { known } = papers;
  const held = ofEach((name) => inWords(record[stepKeys[name]]));
  const isOwn = (name: Name) => [known, asked].some((texts) => texts[name].split('\n').includes(held[name]));
  const changed = names.filter((name) => held[name] !== nothing && !isOwn(name));
  const blank = blankPapers();
  const latest = changed.map((name) => [name, restored<object>(blank[name], record[stepKeys[name]])]);
  const pages: Papers = { ...papers, ...Object.fromEntries(latest) };
  const first = stepsOf(isJoint(pages.user)).findIndex(({ name }) => changed.includes(name));
  const page = first < 0 ? known.page : openingPage(pages, Math.min(first, known.page));
  const texts = ofEach((name) => (changed.includes(name) ? held[name] : known[name]));
  return { isChanged: first >= 0, papers: { ...pages, known: { ...known, ...texts, step: stepIn(record), page } } };
}
