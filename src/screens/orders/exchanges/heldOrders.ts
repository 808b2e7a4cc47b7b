import { TIMEOUT_SECONDS } from '@/api/api';
import { sendAct, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { keyValueStore } from '@/platform/keyValueStore';
import { appState, setAppState, useAppState } from '@/session/appState';
import { waitSignedIn } from '@/session/actions';
import { familyChanged } from '@/session/investorRecord';
import { asyncStorageKeys, readRecord, setStorageItem } from '@/session/storage';
import { fieldsOf, numberOf, textsOf } from '@/utils/fields';

/** The line break ends the exchange's name: "ICEX" has orders of its own beside those of "ICEX future". */
const nameOf = (exchange: string, cardId: string) => `${exchange}\n${cardId}`;

/** How long an exchange may need until a listing shows what it has done. */
export const settlingSeconds = 6;
/** The listing after it counts even if its timers ran a little early. */
export const secondsHeld = settlingSeconds - 0.5;

/** Held under this name, nothing goes out at all. */
const everything = '*';

/**
 * What has gone to an exchange, or may have, is not placed again until the platform has listed the cart anew: some
 * exchanges need a few seconds until it can.
 */
export function holdOrders(exchange: string, cardIds: readonly string[], seconds = 0) {
  const until = Date.now() + 1000 * seconds;
  const held = cardIds.map((cardId) => [nameOf(exchange, cardId), until] as const);
  setAppState({ heldOrders: { ...appState().heldOrders, ...Object.fromEntries(held) } });
}

/**
 * After a lost reply nobody knows what stands in the list. Nothing of it goes out until it has been asked for again,
 * late enough to show what the act has done.
 */
export async function settleLost(exchange: string, cardIds: readonly string[], list: () => Promise<unknown>) {
  holdOrders(exchange, [...cardIds, everything], secondsHeld);
  if (!(await waitSignedIn(settlingSeconds))) return;
  // The orders may have gone out.
  void familyChanged();
  await list();
}

const noteOf = (exchange: string) => asyncStorageKeys.ordersUnderWay + exchange;

/** In seconds, with the time that a listing needs to show it. */
const longestAnswer = TIMEOUT_SECONDS + settlingSeconds;

/** Lists of which something is on its way just now: this run knows of it, and hears what becomes of it. */
const underWay = new Set<string>();

/**
 * For a list that opens. Where the app was closed, or its investor signed out, before there was an answer, the exchange
 * may be busy with the orders still, and the list looks as if they had never gone out.
 */
export async function recallOrders(exchange: string) {
  const { cardIds, sentAt } = fieldsOf(await readRecord(noteOf(exchange)));
  const seconds = (Date.now() - (numberOf(sentAt) ?? 0)) / 1000;
  const isOpen = seconds >= 0 && seconds < longestAnswer && !underWay.has(exchange);
  if (isOpen) holdOrders(exchange, textsOf(cardIds), longestAnswer - seconds);
}

/** Notes on the phone which orders leave, until there is an answer. */
async function sendNoted<Answer>(
  change: Question<Answer>,
  exchange: string,
  cardIds: readonly string[],
): Promise<Told<Answer>> {
  const session = currentSession();
  underWay.add(exchange);
  await setStorageItem(noteOf(exchange), { cardIds, sentAt: Date.now() }).catch(() => {});
  const told = session === currentSession() ? await sendAct(change) : ({ end: 'gone' } as const);
  underWay.delete(exchange);
  if (told.end !== 'gone') keyValueStore.removeMany([noteOf(exchange)]).catch(() => {});
  return told;
}

/** Sends what changes orders that stand in a list. After a lost reply it settles, and nothing else is to ask for it. */
export async function changeOrders<Answer>(
  change: Question<Answer>,
  exchange: string,
  cardIds: readonly string[],
  list: () => Promise<unknown>,
): Promise<Told<Answer>> {
  // Where nothing leaves the list for the exchange, nothing has to be known later.
  const told = await (cardIds.length ? sendNoted(change, exchange, cardIds) : sendAct(change));
  if (told.end === 'lost') void settleLost(exchange, cardIds, list);
  return told;
}

/** For a cart that has come. One that was asked for too early still lists what has gone out since. */
export function releaseHeld(exchange: string, askedAt: number) {
  const { heldOrders } = appState();
  const stays = ([name, until]: [string, number]) => !name.startsWith(nameOf(exchange, '')) || until > askedAt;
  setAppState({ heldOrders: Object.fromEntries(Object.entries(heldOrders).filter(stays)) });
}

export function useHeldOrders(exchange: string) {
  const held = useAppState((state) => state.heldOrders);
  return (cardId: string) => nameOf(exchange, cardId) in held;
}

export const settlingNotice = 'The reply got lost. Your orders are listed anew in a moment.';

/** Whether an act on the exchange's orders still waits for the listing that tells what became of it. */
export const useIsSettling = (exchange: string) => useHeldOrders(exchange)(everything);
