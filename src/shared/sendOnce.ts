import dayjs from 'dayjs';

import { queryClient } from '@/api/queries';
import type { Question, Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { askInvestor } from '@/components/messages';
import { answerKey, refetchAnswer } from '@/session/answers';

import { digestOf, forget, markIn, marksOf, sendMarked, type Mark } from './marks';

/**
 * What an act came to. `arrived` means that an earlier try, whose reply was lost, has gone through after all: the
 * investor has said so, or the platform's own list proves it.
 */
export type Sent<Answer> = Told<Answer> | { end: 'arrived'; isOther?: boolean } | { end: 'called off' };

/** One entry of a list in which the platform shows such acts, as the investor reads it. */
export interface Entry {
  id: string;
  /** "SIP ₹2,500, on the 10th, folio 10294417, waiting"; empty where there is but the act itself to see. */
  text: string;
}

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
const quickly = { words: { refused: '', lost: '' }, timeout: 20_000 };

/** Evidence from a question that lists such acts. What has failed or was rejected is no entry. */
export function entriesIn<List>(
  list: Question<List>,
  entriesOf: (list: List) => readonly Entry[],
  { isProof }: Pick<Evidence, 'isProof'> = {},
): Evidence {
  const read = (answer: List | undefined) => (answer === undefined ? undefined : entriesOf(answer));
  const queryKey = answerKey(list);
  return {
    list: list.url,
    known() {
      const { data, isInvalidated, fetchStatus } = queryClient.getQueryState<List>(queryKey) ?? {};
      return isInvalidated || fetchStatus !== 'idle' ? undefined : read(data);
    },
    now: async () => read(await refetchAnswer({ ...list, ...quickly })),
    outdate: () => void queryClient.invalidateQueries({ queryKey, exact: true, refetchType: 'none' }),
    isProof,
  };
}

/**
 * For a list that nobody has asked for on the way to the act. What came in since the phone last heard of it would pass
 * for the act, so it is asked for right before.
 */
export const askedFirst = (evidence: Evidence): Evidence => ({ ...evidence, known: () => undefined });

/** For orders that leave a list when they go out: which of them it no longer has. */
export const leftFrom = <List>(
  list: Question<List>,
  idsIn: (list: List) => readonly string[],
  orders: readonly string[],
): Evidence => ({
  list: list.url,
  known: () => [],
  async now() {
    const answer = await refetchAnswer({ ...list, ...quickly });
    const listed = answer && idsIn(answer);
    return listed && orders.filter((id) => !listed.includes(id)).map((id) => ({ id, text: '' }));
  },
  isProof: true,
});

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
   * Whose money or papers, where they lie, and which way they go. Never how much: who changes the amount after a lost
   * reply may pay twice as well.
   */
  subject: string;
  /** The orders that it takes out of their list. Each has a mark, until the list has come without it. */
  orders?: readonly string[];
  /** "Your order" */
  what: string;
  evidence?: Evidence;
  /**
   * Milliseconds after which the evidence shows whatever has arrived: what it lacks then goes out again without a
   * question. At once, where nothing moves before the investor's next step.
   */
  shownAfter?: number;
  /** What the papers say: who corrects them after a lost reply has to hear that the former ones are there. */
  papers?: object;
}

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

const askToSendListed = ({ at, isTaken }: Mark) =>
  askInvestor({
    title: 'Send it now?',
    message: isTaken
      ? `This went out on ${momentText(at)}. What the exchange has taken may stand here for another moment.`
      : `The reply to your last try, on ${momentText(at)}, got lost. It may still be carried out, though nothing has changed here so far.`,
    choices: { stop: 'Cancel', send: 'Send' },
  });

const momentText = (at: number) => dayjs(at).format('D MMM [at] hh:mm A');

/**
 * Sends what moves money or files papers. The phone notes the try before it leaves, and forgets it once it is known what
 * became of it. Until then nothing like it goes out by itself: the platform's own list is read anew, and where that
 * proves nothing, the investor decides on what it shows.
 */
export async function sendOnce<Answer>(question: Question<Answer>, act: Act): Promise<Sent<Answer>> {
  const { subject, orders, what, evidence, shownAfter = Infinity, papers } = act;
  const content = papers && digestOf(JSON.stringify(papers));
  const session = currentSession();
  const isOver = () => session !== currentSession();
  const marks = marksOf(subject, orders);

  /** What is to be done about a try without an answer. Right after it nobody is asked about nothing. */
  async function settle(mark: Mark, isJustNow: boolean): Promise<'arrived' | 'send' | 'stop' | 'unknown'> {
    // Another list never shows what left by the first one's way.
    const entries = mark.list === evidence?.list ? await evidence?.now() : undefined;
    if (isOver()) return 'stop';
    const fresh = entries?.filter(({ id }) => !mark.known?.includes(id)) ?? [];
    if (fresh.length && evidence?.isProof && mark.known) return 'arrived';
    if (!fresh.length && isJustNow) return 'unknown';
    const isSurelyShown = entries && !fresh.length && Date.now() - mark.at >= shownAfter;
    const ask = () => {
      if (orders) return askToSendListed(mark);
      return fresh.length ? askWhich(what, fresh, mark) : askToRepeat(what, mark, !!entries);
    };
    const choice = isSurelyShown ? 'send' : await ask();
    // What the investor has seen and not taken for this act proves nothing at the next try.
    if (entries && choice === 'send') mark.known = idsOf(entries);
    return choice ?? 'stop';
  }

  let mark = await markIn(marks);
  let next = mark ? await settle(mark, false) : 'send';
  for (;;) {
    if (isOver()) return { end: 'gone' };
    if (next !== 'send') {
      // Of several orders some may stand there still: what their list says of each has settled it.
      if (next === 'arrived' && !orders) await forget(marks);
      if (next !== 'arrived') return { end: 'called off' };
      return mark?.content === content ? { end: 'arrived' } : { end: 'arrived', isOther: true };
    }
    const before = mark?.list === evidence?.list ? mark?.known : undefined;
    const known = before ?? idsOf(evidence?.known() ?? (await evidence?.now()));
    if (isOver()) return { end: 'gone' };
    mark = { at: Date.now(), list: evidence?.list, known, content };
    const told = await sendMarked(question, marks, mark, { leavesList: !!orders });
    if (told.end !== 'refused') evidence?.outdate?.();
    if (told.end !== 'lost') return told;
    next = await settle(mark, true);
    if (next === 'unknown') return told;
  }
}
