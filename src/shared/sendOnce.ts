import { sha256 } from '@noble/hashes/sha2.js';
import dayjs from 'dayjs';

import { queryClient } from '@/api/queries';
import { sendAct, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { askInvestor } from '@/components/messages';
import { keyValueStore } from '@/platform/keyValueStore';
import { answerKey, refetchAnswer } from '@/session/answers';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { asyncStorageKeys, readRecord, setStorageItem } from '@/session/storage';
import { fieldsOf, numberOf, textOf, textsOf } from '@/utils/fields';

/**
 * What an act came to. `arrived` means that an earlier try, whose reply was lost, has gone through after all: the
 * investor has said so, or the platform's own list proves it.
 */
export type Sent<Answer> = Told<Answer> | { end: 'arrived' } | { end: 'called off' };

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
  /** What the phone has last heard of the list. */
  known: () => readonly Entry[] | undefined;
  /** What stands there now; nothing when the list could not be had. */
  now: () => Promise<readonly Entry[] | undefined>;
  /** What is new there can be nothing but this act: the investor is registered now, and was not before. */
  isProof?: boolean;
}

/** Evidence from a question that lists such acts. What has failed or was rejected is no entry. */
export function entriesIn<List>(
  list: Question<List>,
  entriesOf: (list: List) => readonly Entry[],
  { isProof }: Pick<Evidence, 'isProof'> = {},
): Evidence {
  const read = (answer: List | undefined) => (answer === undefined ? undefined : entriesOf(answer));
  return {
    list: list.url,
    known: () => read(queryClient.getQueryData<List>(answerKey(list))),
    now: async () => read(await refetchAnswer({ ...list, words: { refused: '', lost: '' } })),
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
   * Whose money or papers, where they lie, and which way they go. Never how much: who changes the amount after a lost
   * reply may pay twice as well.
   */
  subject: string;
  /** "Your order" */
  what: string;
  evidence?: Evidence;
  /** Nothing moves before the investor's next step, so what the list does not show goes out again without a question. */
  waits?: boolean;
}

/** A try that has no answer yet. */
interface Mark {
  at: number;
  list?: string;
  /** What stood in the list before it. */
  known?: string[];
}

function digestOf(text: string) {
  const digest = sha256(new TextEncoder().encode(text)).slice(0, 16);
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** The mark outlives the session, so its name tells nobody whose money it is about. */
const markOf = (subject: string) =>
  asyncStorageKeys.unansweredAct + digestOf([getArnIDforAPI(), getClientIDString(), subject].join('\n'));

/** Entries of a list that gives them no ids. Those that read alike are counted; what the mark keeps tells nobody more. */
export function withoutIds(entries: readonly { facts: string; news?: string }[]): Entry[] {
  const seen = new Map<string, number>();
  return entries.map(({ facts, news }) => {
    const count = (seen.get(facts) ?? 0) + 1;
    seen.set(facts, count);
    return { id: digestOf(`${facts}\n${count}`), text: news ? `${facts}: ${news}` : facts };
  });
}

async function readMark(key: string): Promise<Mark | undefined> {
  const { at, list, known } = fieldsOf(await readRecord(key));
  const moment = numberOf(at);
  if (moment === undefined) return undefined;
  return { at: moment, list: textOf(list) || undefined, known: Array.isArray(known) ? textsOf(known) : undefined };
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

const momentText = (at: number) => dayjs(at).format('D MMM [at] hh:mm A');

/**
 * Sends what moves money or files papers. The phone notes the try before it leaves, and forgets it with its answer. As
 * long as there is none, nothing like it goes out by itself: the platform's own list is read anew, and where that proves
 * nothing, the investor decides on what it shows.
 */
export async function sendOnce<Answer>(question: Question<Answer>, act: Act): Promise<Sent<Answer>> {
  const { what, evidence, waits = false } = act;
  const session = currentSession();
  const isOver = () => session !== currentSession();
  const key = markOf(act.subject);
  const forget = () => keyValueStore.removeMany([key]).catch(() => {});

  /** What is to be done about a try without an answer. Right after it nobody is asked about nothing. */
  async function settle(mark: Mark, isJustNow: boolean): Promise<'arrived' | 'send' | 'stop' | 'unknown'> {
    // Another list never shows what left by the first one's way.
    const entries = mark.list === evidence?.list ? await evidence?.now() : undefined;
    if (isOver()) return 'stop';
    const fresh = entries?.filter(({ id }) => !mark.known?.includes(id)) ?? [];
    if (fresh.length && evidence?.isProof && mark.known) return 'arrived';
    if (!fresh.length && isJustNow) return 'unknown';
    const ask = () => (fresh.length ? askWhich(what, fresh, mark) : askToRepeat(what, mark, !!entries));
    const choice = waits && entries && !fresh.length ? 'send' : await ask();
    // What the investor has seen and not taken for this act proves nothing at the next try.
    if (entries && choice === 'send') mark.known = idsOf(entries);
    return choice ?? 'stop';
  }

  let mark = await readMark(key);
  let next = mark ? await settle(mark, false) : 'send';
  for (;;) {
    if (isOver()) return { end: 'gone' };
    if (next !== 'send') {
      if (next === 'arrived') await forget();
      return { end: next === 'arrived' ? 'arrived' : 'called off' };
    }
    const before = mark?.list === evidence?.list ? mark?.known : undefined;
    const known = before ?? idsOf(evidence?.known() ?? (await evidence?.now()));
    mark = { at: Date.now(), list: evidence?.list, known };
    await setStorageItem(key, mark).catch(() => {});
    if (isOver()) return { end: 'gone' };
    const told = await sendAct(question);
    if (told.end === 'gone') return told;
    if (told.end !== 'lost') {
      await forget();
      return told;
    }
    next = await settle(mark, true);
    if (next === 'unknown') return told;
  }
}
