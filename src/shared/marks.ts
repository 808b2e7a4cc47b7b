import { sha256 } from '@noble/hashes/sha2.js';

import { sendAct, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { keyValueStore } from '@/platform/keyValueStore';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { asyncStorageKeys, readRecord, setStorageItem } from '@/session/storage';
import { fieldsOf, numberOf, textOf, textsOf } from '@/utils/fields';

/** A try of which nobody knows yet what became of it, and what its act has to know of it then. */
export interface Mark {
  at: number;
  /** In which list it shows once it has arrived, … */
  list?: string;
  /** … and what stood there before it. */
  known?: string[];
  /** What the papers said. */
  papers?: string;
  /** Whose order has left a list. */
  owner?: string;
  /** The investor knows already that it has left, or may have. */
  isTold?: boolean;
}

export function digestOf(text: string) {
  const digest = sha256(new TextEncoder().encode(text)).slice(0, 16);
  return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** A mark outlives the session, so its name tells nobody whose money it is about. */
export const markOf = (subject: string) =>
  asyncStorageKeys.unansweredAct + digestOf([getArnIDforAPI(), getClientIDString(), subject].join('\n'));

/** Marks for which the phone has no room. They last as long as the app does. */
const unstored = new Map<string, Mark>();

export async function readMark(name: string): Promise<Mark | undefined> {
  const mark = fieldsOf(unstored.get(name) ?? (await readRecord(name)));
  const at = numberOf(mark.at);
  if (at === undefined) return undefined;
  return {
    at,
    list: textOf(mark.list) || undefined,
    known: Array.isArray(mark.known) ? textsOf(mark.known) : undefined,
    papers: textOf(mark.papers) || undefined,
    owner: textOf(mark.owner) || undefined,
    isTold: mark.isTold === true,
  };
}

export const keepMarks = (names: readonly string[], mark: Mark) =>
  Promise.all(
    names.map((name) =>
      setStorageItem(name, mark).then(
        () => void unstored.delete(name),
        () => void unstored.set(name, mark),
      ),
    ),
  );

export function forgetMarks(names: readonly string[]) {
  for (const name of names) unstored.delete(name);
  return keyValueStore.removeMany([...names]).catch(() => {});
}

/** The names of all marks that begin so. */
export const marksUnder = async (beginning: string) =>
  [...new Set([...unstored.keys(), ...(await keyValueStore.allKeys())])].filter((name) => name.startsWith(beginning));

/**
 * Sends an act under its marks. They are there before it leaves, and go with the platform's yes. After a no they are as
 * they were: it says nothing of an earlier try.
 */
export async function sendMarked<Answer>(
  question: Question<Answer>,
  names: readonly string[],
  mark: Mark,
): Promise<Told<Answer>> {
  const session = currentSession();
  const earlier = await Promise.all(names.map(readMark));
  await keepMarks(names, mark);
  const told: Told<Answer> =
    session === currentSession() ? await sendAct(question) : { end: 'gone', isTurnedAway: true };
  if (told.end === 'accepted') await forgetMarks(names);
  if (told.end === 'refused' || (told.end === 'gone' && told.isTurnedAway)) {
    const restore = (name: string, before?: Mark) => (before ? keepMarks([name], before) : forgetMarks([name]));
    await Promise.all(names.map((name, place) => restore(name, earlier[place])));
  }
  return told;
}
