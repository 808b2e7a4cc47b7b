import dayjs from 'dayjs';

import { queryClient } from '@/api/queries';
import { saysNo, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { askInvestor, showToast } from '@/components/messages';
import { answerKey, refetchAnswer } from '@/session/answers';

import { digestOf, forgetMarks, markOf, readMark, sendMarked, type Mark } from './marks';

/**
 * What an act came to. `arrived` means that an earlier try, whose reply was lost, has gone through after all: the
 * investor has said so, or the platform's own list proves it. With `isOther` it held other papers than now.
 */
export type Sent<Answer> = Told<Answer> | { end: 'arrived'; isOther?: boolean } | { end: 'called off' };

/** One entry of a list in which the platform shows such acts, as the investor reads it. */
export interface Entry {
  id: string;
  /** "SIP ₹2,500, on the 10th, folio 10294417, waiting"; empty where there is but the act itself to see. */
  text: string;
  /** Whose it is. */
  owner?: string;
  /** Into which fund it goes. */
  fund?: string;
}

/** What is new for another member is not taken for a member's order. What the list leaves out says nothing against it. */
export const isOf =
  (member: string) =>
  ({ owner }: Entry) =>
    !owner || owner === member;

/** Where the platform shows that an act has arrived. */
export interface Evidence {
  /** Which list it is, where the same act may leave by several ways. */
  list?: string;
  /** What the phone has heard of the list since the last such act. */
  known: () => readonly Entry[] | undefined;
  /** What stands there now; nothing when the list could not be had. */
  now: () => Promise<readonly Entry[] | undefined>;
  /** Something like it has gone out: what is known of the list proves nothing any more. */
  outdate?: () => void;
  /** What is new there can be nothing but this act: the investor is registered now, and was not before. */
  isProof?: boolean;
}

/** Whoever has tapped waits for it, and a failure is told with the act itself. */
export const quickly = { words: { refused: '', lost: '' }, timeout: 20_000 };

/** Evidence from a question that lists such acts. What has failed or was rejected is no entry. */
export function evidenceIn<List>(
  list: Question<List>,
  entriesOf: (list: List) => readonly Entry[],
  { isProof }: Pick<Evidence, 'isProof'> = {},
): Evidence {
  const read = (answer: List | undefined) => (answer === undefined ? undefined : entriesOf(answer));
  const queryKey = answerKey(list);
  const sound: typeof list = {
    ...list,
    ...quickly,
    read: (reply) => (saysNo(reply) ? undefined : list.read(reply)),
  };
  return {
    list: list.url,
    known() {
      const { data, isInvalidated, fetchStatus } = queryClient.getQueryState<List>(queryKey) ?? {};
      return isInvalidated || fetchStatus !== 'idle' ? undefined : read(data);
    },
    now: async () => read(await refetchAnswer(sound)),
    outdate: () => void queryClient.invalidateQueries({ queryKey, exact: true, refetchType: 'none' }),
    isProof,
  };
}

/**
 * For a list that nobody has asked for on the way to the act. What came in since the phone last heard of it would pass
 * for the act, so it is asked for right before.
 */
export const askedFirst = (evidence: Evidence): Evidence => ({ ...evidence, known: () => undefined });

/**
 * Evidence from what the platform says of the investor: true or a text when it shows the act, false when it does not.
 * Nobody acts for what is there already, unless an earlier act shows in the same place: a text tells the two apart.
 */
export const proofIn = (
  read: () => Promise<boolean | string | undefined>,
  { mayStandBefore = false } = {},
): Evidence => ({
  known: () => (mayStandBefore ? undefined : []),
  async now() {
    const shown = await read();
    return shown === undefined ? undefined : shown ? [{ id: String(shown), text: '' }] : [];
  },
  isProof: true,
});

export interface Act {
  /**
   * Whose money or papers, which fund, where they lie, and which way they go. Never how much: who changes the amount
   * after a lost reply may pay twice as well.
   */
  subject: string;
  /** "Your order" */
  what: string;
  evidence?: Evidence;
  /** The investor sees a cart before anything leaves it: what it lacks goes in again without a question. */
  isForCart?: boolean;
  /** All that the order names. */
  funds?: readonly string[];
  /** What the investor has filled in: who corrects it after a lost reply has to hear that the former papers are there. */
  papers?: object;
  /** False once the investor has gone: what has not left by then does not leave any more. */
  isWanted?: () => boolean;
  /** A last look right before it leaves, after all questions; says itself why it is not to leave. */
  isAsSeen?: () => Promise<boolean>;
}

/** For papers that have arrived, but not as they are now. */
export const arrivedAsBefore =
  'This has arrived as you sent it before. What you have changed since has not: please tell your distributor.';

/** Entries of a list that gives them no ids. Those that read alike are counted; what the mark keeps tells nobody more. */
export function withoutIds(entries: readonly { facts: string; news?: string }[]): Entry[] {
  const seen = new Map<string, number>();
  return entries.map(({ facts, news }) => {
    const count = (seen.get(facts) ?? 0) + 1;
    seen.set(facts, count);
    return { id: digestOf(`${facts}\n${count}`), text: news ? `${facts}: ${news}` : facts };
  });
}

const idsOf = (entries: readonly Entry[] | undefined) => entries?.map(({ id }) => id);

const mostShown = 5;

function askWhich(what: string, entries: readonly Entry[], { at, known }: Mark) {
  const lines = entries.slice(0, mostShown).map(({ text }) => `• ${text || what}`);
  const more = entries.length - lines.length;
  return askInvestor({
    title: 'Is it here already?',
    message: [
      `The reply to your last try, on ${momentText(at)}, got lost. ${known ? 'Since then this has come in:' : 'This stands there now:'}`,
      ...lines,
      ...(more > 0 ? [`and ${more} more`] : []),
    ].join('\n'),
    choices: { stop: 'Cancel', arrived: 'That was it', send: 'Send mine too' },
  });
}

const askToRepeat = (what: string, { at }: Mark, isListed: boolean) =>
  askInvestor({
    title: 'Send it again?',
    message: `The reply to your last try, on ${momentText(at)}, got lost. ${what} may have gone through already${isListed ? ', though nothing new shows so far' : ''}.`,
    choices: { stop: 'Cancel', send: 'Send again' },
  });

export const momentText = (at: number) => dayjs(at).format('D MMM [at] hh:mm A');

/** What this phone has ordered. An entry that names one of these funds is that order, and none for another fund. */
const ordered = new Set<string>();

/** What stands in the list by now, and what of it may be a try. Another list never shows what left by the first. */
async function look({ list, known }: Mark, { evidence, funds = [] }: Act) {
  const entries = list === evidence?.list ? await evidence?.now() : undefined;
  const isAnother = ({ fund }: Entry) => fund && ordered.has(fund) && !funds.includes(fund);
  return { entries, fresh: entries?.filter((entry) => !known?.includes(entry.id) && !isAnother(entry)) ?? [] };
}

type Look = Awaited<ReturnType<typeof look>>;

/** What is to be done about a try of which nobody has heard, after such a look. */
async function decide(mark: Mark, { entries, fresh }: Look, { what, evidence, isForCart }: Act) {
  if (fresh.length) return evidence?.isProof && mark.known ? 'arrived' : askWhich(what, fresh, mark);
  return entries && isForCart ? 'missing' : askToRepeat(what, mark, !!entries);
}

/**
 * Sends what moves money or files papers, and then shows somewhere. The phone notes the try before it leaves, and forgets
 * it once it is known what became of it. Until then nothing like it goes out by itself: the platform's own list is read
 * anew, and where that proves nothing, the investor decides on what it shows.
 */
export async function sendOnce<Answer>(
  question: Question<Answer>,
  act: Act,
  /** What its list has just shown. */
  shownNow?: Look,
): Promise<Sent<Answer>> {
  const { subject, evidence, isWanted = () => true, isAsSeen } = act;
  const papers = act.papers && digestOf(JSON.stringify(act.papers));
  const session = currentSession();
  const isOver = () => session !== currentSession();
  const name = markOf(subject);

  const earlier = await readMark(name);
  const isOther = earlier?.papers !== undefined && earlier.papers !== papers;
  let found = earlier && (shownNow ?? (await look(earlier, act)));
  if (isOver()) return { end: 'gone' };
  // Whoever has gone is asked nothing.
  if (earlier && found && isWanted()) {
    const choice = await decide(earlier, found, act);
    if (isOver()) return { end: 'gone' };
    if (choice === 'arrived') {
      await forgetMarks([name]);
      return { end: 'arrived', ...(isOther && { isOther }) };
    }
    if (choice === 'send') {
      // It may have arrived while the question stood there.
      const seen = idsOf(found.entries);
      const now = await look(earlier, act);
      if (isOver()) return { end: 'gone' };
      if (now.fresh.some(({ id }) => !seen?.includes(id))) return sendOnce(question, act, now);
      if (now.entries) found = now;
    } else if (choice !== 'missing') return { end: 'called off' };
  }

  // What the investor has seen and not taken for this act proves nothing at the next try.
  const known =
    earlier && earlier.list === evidence?.list
      ? (idsOf(found?.entries) ?? earlier.known)
      : idsOf(evidence?.known() ?? (await evidence?.now()));
  const isSound = isAsSeen ? await isAsSeen() : true;
  if (isOver()) return { end: 'gone' };
  if (!isSound) return { end: 'called off' };
  if (!isWanted()) {
    // An earlier try may have arrived all the same.
    showToast(earlier ? 'Nothing more was sent.' : 'Nothing was sent.');
    return { end: 'called off' };
  }

  const mark: Mark = {
    at: Date.now(),
    list: evidence?.list,
    known,
    // Of two tries that differ nobody knows which one has arrived.
    papers: isOther ? 'several' : papers,
  };
  const told = await sendMarked(question, [name], mark);
  if (told.end !== 'refused') evidence?.outdate?.();
  if (told.end === 'accepted') for (const fund of act.funds ?? []) ordered.add(fund);
  if (told.end !== 'lost') return told;
  // What shows right after it settles the try. Nobody is asked about nothing, nor after he has gone.
  const after = await look(mark, act);
  return after.fresh.length && isWanted() ? sendOnce(question, act, after) : told;
}
