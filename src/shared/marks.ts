import { sha256 } from '@noble/hashes/sha2.js';

import { sendAct, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { keyValueStore } from '@/platform/keyValueStore';
import { appState, setAppState, useAppState } from '@/session/appState';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { asyncStorageKeys, readRecord, setStorageItem } from '@/session/storage';
import { fieldsOf, numberOf, textOf, textsOf } from '@/utils/fields';

/** A try of which nobody knows yet what became of it. */
export interface Mark {
  at: number;
  list?: string;
  /** What stood in the list before it. */
  known?: string[];
  /** The platform has said yes, but may list for some seconds what is about to leave. */
  isTaken?: boolean;
  /** What was sent, so that a corrected form is not taken for it. */
  content?: string;
}

export function digestOf(text: string) {
  const digest = sha256(new TextEncoder().encode(text)).slice(0, 16);
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** A mark outlives the session, so its name tells nobody whose money it is about. */
const nameOf = (subject: string) =>
  asyncStorageKeys.unansweredAct + digestOf([getArnIDforAPI(), getClientIDString(), subject].join('\n'));

/** Marks for which the phone has no room. They last as long as the app does. */
const unstored = new Map<string, Mark>();

async function readMark(name: string): Promise<Mark | undefined> {
  const { at, list, known, isTaken, content } = fieldsOf(unstored.get(name) ?? (await readRecord(name)));
  const moment = numberOf(at);
  if (moment === undefined) return undefined;
  return {
    at: moment,
    list: textOf(list) || undefined,
    known: Array.isArray(known) ? textsOf(known) : undefined,
    isTaken: isTaken === true,
    content: textOf(content) || undefined,
  };
}

const keepMark = (name: string, mark: Mark) =>
  setStorageItem(name, mark).then(
    () => void unstored.delete(name),
    () => void unstored.set(name, mark),
  );

function forgetMarks(names: readonly string[]) {
  for (const name of names) unstored.delete(name);
  return keyValueStore.removeMany([...names]).catch(() => {});
}

/** Orders rest from the tap until their list has come anew. */
const restingName = (subject: string, line: string) => `${subject}\n${line}`;

function rest({ subject, lines }: Marks, until?: 'answered' | 'listed') {
  if (!lines.length) return;
  const resting = { ...appState().restingOrders };
  for (const line of lines) {
    if (until) resting[restingName(subject, line)] = until;
    else delete resting[restingName(subject, line)];
  }
  setAppState({ restingOrders: resting });
}

export function useResting(subject: string) {
  const resting = useAppState((state) => state.restingOrders);
  return (line: string) => restingName(subject, line) in resting;
}

export interface Marks {
  subject: string;
  lines: readonly string[];
  names: readonly string[];
}

/** The mark of an act; for orders that stand in a list, one for each of them. */
export function marksOf(subject: string, lines: readonly string[] = []): Marks {
  const name = nameOf(subject);
  return { subject, lines, names: lines.length ? lines.map((line) => `${name} ${line}`) : [name] };
}

/** The latest of them. */
export async function markIn({ names }: Marks) {
  const marks = await Promise.all(names.map(readMark));
  return marks.reduce((last, mark) => (mark && mark.at > (last?.at ?? 0) ? mark : last), undefined);
}

export const forget = ({ names }: Marks) => forgetMarks(names);

/**
 * Sends an act under its mark, which is there before it leaves and goes once the platform has said yes or no. What is
 * about to leave a list keeps it until the list says so too.
 */
export async function sendMarked<Answer>(
  question: Question<Answer>,
  marks: Marks,
  mark: Mark,
  { leavesList = false } = {},
): Promise<Told<Answer>> {
  const { names } = marks;
  const session = currentSession();
  const keep = (kept: Mark) => Promise.all(names.map((name) => keepMark(name, kept)));
  rest(marks, 'answered');
  await keep(mark);
  const told: Told<Answer> =
    session === currentSession() ? await sendAct(question) : { end: 'gone', isTurnedAway: true };
  if (told.end === 'accepted' && leavesList) await keep({ ...mark, isTaken: true });
  else if (told.end === 'gone' ? told.isTurnedAway : told.end !== 'lost') await forget(marks);
  if (told.end !== 'gone') rest(marks, told.end === 'refused' ? undefined : 'listed');
  return told;
}

/**
 * For a list of orders that has come: what became of those that were on their way. True when some have left it to whose
 * last try there was no answer. What it still shows after `shownAfter` milliseconds has not gone out.
 */
export async function settleListed(
  subject: string,
  listed: readonly string[],
  askedAt: number,
  shownAfter: number,
): Promise<boolean> {
  const session = currentSession();
  const resting = { ...appState().restingOrders };
  const isUnderWay = (line: string) => resting[restingName(subject, line)] === 'answered';
  const free = Object.keys(resting).filter((name) => name.startsWith(`${subject}\n`) && resting[name] === 'listed');
  for (const name of free) delete resting[name];
  if (free.length) setAppState({ restingOrders: resting });

  const beginning = `${nameOf(subject)} `;
  const names = new Set([...unstored.keys(), ...(await keyValueStore.allKeys())]);
  let haveLeft = false;
  for (const name of names) {
    const line = name.slice(beginning.length);
    if (!name.startsWith(beginning) || isUnderWay(line)) continue;
    const mark = await readMark(name);
    const isThere = listed.includes(line);
    if (!mark || (isThere && askedAt - mark.at < shownAfter)) continue;
    if (session !== currentSession()) return false;
    await forgetMarks([name]);
    if (!isThere && !mark.isTaken) haveLeft = true;
  }
  return haveLeft;
}
