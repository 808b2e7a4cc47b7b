import { TIMEOUT_SECONDS } from '@/api/api';
import { saysNo, sendAct, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { askInvestor, showAlert, showAlertWithCustomActions, showToast } from '@/components/messages';
import { waitSignedIn } from '@/session/actions';
import { knownAnswer, refetchAnswer } from '@/session/answers';
import { appState, setAppState, useAppState } from '@/session/appState';
import { familyChanged } from '@/session/investorRecord';
import { forgetMarks, keepMarks, markOf, marksUnder, readMark, sendMarked } from '@/shared/marks';
import { momentText, quickly, type Entry, type Sent } from '@/shared/sendOnce';

/** An order that waits in a list. */
export interface WaitingEntry extends Entry {
  /** Orders of one client and kind lie together. */
  group?: string;
}

const kinds = {
  cart: {
    place: 'in your cart',
    hasChanged: 'Your cart has changed meanwhile, so nothing was placed. Please look at it once more.',
  },
  later: {
    place: 'among your future orders',
    hasChanged: 'Your future orders have changed meanwhile, so nothing was placed. Please look at them once more.',
  },
};

/** Orders that wait in a list of the platform, and leave it for the exchange. */
export interface Waiting {
  /** Whose they are: "BSE", "ICEX future", "MFU sip". */
  name: string;
  kind: keyof typeof kinds;
  /** The exchange takes all that lies together, whatever that is by then. */
  isTakenWhole?: boolean;
  /** Opens the log of what has gone out, on the member whose order it was. */
  openLog: (owner?: string) => unknown;
}

/** The question for such a list. */
export interface Listing<List> extends Question<List> {
  waiting: Waiting;
  /** What the investor sees there, … */
  seen: () => readonly WaitingEntry[];
  /** … and what stands there now; nothing when it could not be had. */
  look: () => Promise<readonly WaitingEntry[] | undefined>;
}

/** How long an exchange may need until a listing shows what it has done. */
export const settlingSeconds = 6;

/** The longest that a request takes, and the exchange after it. What is listed still has not gone out by then. */
const shownAfter = 1000 * (TIMEOUT_SECONDS + settlingSeconds);

const lineMark = (name: string, id: string) => `${markOf(name)} ${id}`;

/** Whenever such a list is answered, it tells what became of orders whose reply got lost. */
export function listing<List>(
  question: Question<List>,
  read: (list: List) => readonly WaitingEntry[],
  waiting: Waiting,
): Listing<List> {
  const entriesIn = (answer: List | undefined) => (answer === undefined ? undefined : read(answer));
  const listen = (hear?: (listed: readonly WaitingEntry[]) => void): Question<List> => ({
    ...question,
    notice(reply, askedAt) {
      question.notice?.(reply, askedAt);
      const listed = saysNo(reply) ? undefined : entriesIn(question.read(reply));
      if (!listed) return;
      void settle(waiting, listed, askedAt);
      hear?.(listed);
    },
  });
  const list = listen();
  return {
    ...list,
    waiting,
    seen: () => entriesIn(knownAnswer(list)) ?? [],
    async look() {
      let present: readonly WaitingEntry[] | undefined;
      await refetchAnswer({ ...listen((listed) => (present = listed)), ...quickly });
      return present;
    },
  };
}

/** What became of orders that were on their way, now that their list has come. */
async function settle({ name, kind, openLog }: Waiting, listed: readonly Entry[], askedAt: number) {
  const session = currentSession();
  const isUnderWay = (id: string) => appState().restingOrders[`${name}\n${id}`] === 'answered';
  wake(name);
  const beginning = lineMark(name, '');
  const left: (string | undefined)[] = [];
  for (const mark of await marksUnder(beginning)) {
    const id = mark.slice(beginning.length);
    const lost = await readMark(mark);
    const isThere = listed.some((entry) => entry.id === id);
    if (!lost || (isThere && askedAt - lost.at < shownAfter) || isUnderWay(id)) continue;
    if (session !== currentSession()) return;
    await forgetMarks([mark]);
    if (!isThere && !lost.isTold) left.push(lost.owner);
  }
  if (!left.length) return;
  tellLeft(`Its orders are no longer ${kinds[kind].place}: most likely they have gone to the exchange.`, () =>
    openLog(left[0]),
  );
}

function tellLeft(what: string, openLog: () => unknown) {
  void familyChanged();
  showAlertWithCustomActions({
    title: 'Message',
    message: `The reply to your last try got lost. ${what} Please look into the transaction log before you order again.`,
    actions: [{ text: 'Ok' }, { text: 'Transaction Log', onPress: () => void openLog() }],
  });
}

function rest(name: string, ids: readonly string[], until?: 'answered' | 'listed') {
  const resting = Object.fromEntries(ids.map((id) => [`${name}\n${id}`, until]));
  setAppState({ restingOrders: { ...appState().restingOrders, ...resting } });
}

function wake(name: string) {
  const resting = Object.entries(appState().restingOrders);
  const left = resting.filter(([line, until]) => until === 'answered' || !line.startsWith(`${name}\n`));
  if (left.length < resting.length) setAppState({ restingOrders: Object.fromEntries(left) });
}

/** Orders rest from the tap until they are answered, and then, unless that was a no, until their list has come anew. */
async function whileResting<Answer>(name: string, ids: readonly string[], act: () => Promise<Told<Answer>>) {
  rest(name, ids, 'answered');
  const told = await act();
  rest(name, ids, told.end === 'refused' ? undefined : 'listed');
  return told;
}

/** Which orders of a list rest. */
export function useResting(name: string) {
  const resting = useAppState((state) => state.restingOrders);
  return (id: string) => resting[`${name}\n${id}`] !== undefined;
}

const textOf = (entries: readonly Entry[]) =>
  entries
    .map(({ id, text }) => `${id} ${text}`)
    .sort()
    .join('\n');

/** What keeps orders in their list, by a last look at it. The investor hears of it here. */
async function whatKeeps(
  ids: readonly string[],
  { waiting: { name, kind, isTakenWhole = false }, look }: Listing<unknown>,
  seen: readonly WaitingEntry[],
  isInFront: () => boolean,
): Promise<Sent<never> | undefined> {
  const session = currentSession();
  const own = seen.find(({ id }) => ids.includes(id));
  /** What would leave with them. */
  const leaving = (entries: readonly WaitingEntry[]) =>
    textOf(entries.filter(({ id, group }) => (isTakenWhole ? group === own?.group : ids.includes(id))));
  const isAsSeen = (entries: readonly WaitingEntry[] = []) => own !== undefined && leaving(entries) === leaving(seen);

  const tries = await Promise.all(ids.map((id) => readMark(lineMark(name, id))));
  const last = Math.max(...tries.map((mark) => mark?.at ?? 0));
  let present = await look();
  if (isInFront() && isAsSeen(present) && Date.now() - last < shownAfter) {
    if ((await askToSend(last)) !== 'send') return { end: 'called off' };
    present = await look();
  }
  if (session !== currentSession()) return { end: 'gone' };
  if (!present) return { end: 'lost', kind: 'status', message: '', reply: {} };
  // The list itself has just told of those that have left without a reply.
  const haveLeft = !present.some(({ id }) => ids.includes(id)) && tries.every((mark) => mark && !mark.isTold);
  if (haveLeft) return { end: 'arrived' };
  if (!isInFront()) {
    // An earlier try may still be carried out.
    showToast(last ? 'Nothing more was sent.' : 'Your order was not placed.');
    return { end: 'called off' };
  }
  if (isAsSeen(present)) return undefined;
  showAlert({ title: 'Message', message: kinds[kind].hasChanged });
  return { end: 'called off' };
}

/**
 * Sends orders out of their list, each once, and as the investor has `seen` them: what may still be on its way is asked
 * about, and the list is looked at last, right before they leave.
 */
export async function sendOut<Answer>(
  order: Question<Answer>,
  ids: readonly string[],
  list: Listing<unknown>,
  isInFront: () => boolean,
  seen = list.seen(),
): Promise<Sent<Answer>> {
  const kept = await whatKeeps(ids, list, seen, isInFront);
  if (kept) return kept;

  const { name, openLog } = list.waiting;
  const names = ids.map((id) => lineMark(name, id));
  const mark = { at: Date.now(), owner: seen.find(({ id }) => ids.includes(id))?.owner };
  const told = await whileResting(name, ids, () => sendMarked(order, names, mark));
  // What the exchange has taken may stand in the list for another moment.
  if (told.end === 'accepted') await keepMarks(names, { ...mark, isTold: true });
  // Another phone may have placed them.
  if (told.end === 'refused') void refetchAnswer(list);
  if (told.end !== 'lost') return told;

  const still = await list.look();
  if (still) return ids.every((id) => still.some((entry) => entry.id === id)) ? told : { end: 'arrived' };
  await keepMarks(names, { ...mark, isTold: true });
  tellLeft('It may have gone to the exchange.', () => openLog(mark.owner));
  return { end: 'arrived' };
}

const askToSend = (at: number) =>
  askInvestor({
    title: 'Send it now?',
    message: `This went out on ${momentText(at)}. It may still be carried out, though it stands here yet.`,
    choices: { stop: 'Cancel', send: 'Send' },
  });

/** Changes an order where it waits. */
export const change = <Answer>(question: Question<Answer>, id: string, { waiting: { name } }: Listing<unknown>) =>
  whileResting(name, [id], () => sendAct(question));

/** Takes an order off its list. What the investor has taken off himself has not gone to the exchange. */
export const takeOut = (removal: Question<true>, id: string, { waiting: { name } }: Listing<unknown>) =>
  whileResting(name, [id], async () => {
    const told = await sendAct(removal);
    if (told.end === 'accepted') await forgetMarks([lineMark(name, id)]);
    return told;
  });

/** Lists anew what was sent out. An exchange may still list for some seconds what it has just taken. */
export async function listAfter(ids: readonly string[], list: Listing<unknown>) {
  await refetchAnswer(list);
  const isThere = list.seen().some(({ id }) => ids.includes(id));
  if (isThere && (await waitSignedIn(settlingSeconds))) await refetchAnswer(list);
}
