import { hashKey, queryOptions, useIsFetching, useQuery } from '@tanstack/react-query';

import { answerOrThrow, queryClient } from '@/api/queries';
import { sendQuestion, type Question } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { fieldsOf, readWhole, type Fields } from '@/utils/fields';
import { fullDateText, shortDateTimeText } from '@/utils/storedDates';
import { shouldUpdateData } from '@/utils/timing';

import { answerKey, usePull, type Asked, type Tries } from './answers';
import { appState, setAppState } from './appState';
import { getArnIDforAPI, getClientIDforAPI } from './sessionStore';
import { getStorageItems, readRecord, save, sessionSaver } from './storage';
import { useReturn } from './useReturn';

/**
 * An answer that the phone keeps: it shows before any reply and survives the app's end, though not the session. When
 * to ask anew is the screen's rule.
 */
export interface InvestorRecord<Answer> {
  question: Question<Answer>;
  /** The entry on the phone. Several hold one field of the answer each, under its name. */
  key: string | readonly string[];
  /** The entry is a plain text, as whoever wrote it first has kept it. */
  isText?: boolean;
  /** The entry with the moment of the last answer, for what the platform can compare and for figures that need their day. */
  dateKey?: string;
  /** How that moment is written, where the day is enough. */
  writeDate?: () => string;
  /** Reads the stored copy as carefully as a reply; nothing when it cannot be shown. */
  restore: (stored: unknown) => Answer | undefined;
  /** Goes out of date with every order, statement and withdrawal: see `familyChanged`. */
  isFamilyMoney?: boolean;
}

interface Copy<Answer> {
  answer: Answer;
  /** The moment of the last answer, as the platform reads it back. */
  date?: string;
  /**
   * Something is missing. Such a copy is shown and never fresh, even if the platform has no news; on the phone it lies
   * without its date.
   */
  hasHole?: boolean;
}

const familyMoney = 'family money';

const recordKey = ({ question, isFamilyMoney }: InvestorRecord<any>) => [
  ...answerKey(question),
  isFamilyMoney ? familyMoney : 'kept',
];

const readEntries = async (names: readonly string[]) =>
  Object.fromEntries(await Promise.all(names.map(async (name) => [name, await readRecord(name)] as const)));

async function write<Answer>({ key, dateKey }: InvestorRecord<Answer>, { answer, date = '', hasHole }: Copy<Answer>) {
  const saveDate = sessionSaver();
  const fields = typeof key === 'string' ? { [key]: answer } : fieldsOf(answer);
  const names = [key].flat().filter((name) => fields[name] !== undefined);
  const areStored = await Promise.all(names.map((name) => save(name, fields[name])));
  // Where the phone has no room, the older copy stays: with the new date it would pass for the new one.
  if (dateKey && areStored.every(Boolean)) saveDate(dateKey, hasHole ? '' : date);
}

const readText = async (name: string) => (await getStorageItems(name).catch(() => null)) ?? undefined;

async function read<Answer>(record: InvestorRecord<Answer>): Promise<Copy<Answer> | undefined> {
  const { key, isText, dateKey, restore } = record;
  const readEntry = isText ? readText : readRecord;
  const [stored, date] = await Promise.all([
    typeof key === 'string' ? readEntry(key) : readEntries(key),
    dateKey && readText(dateKey),
  ]);
  const answer = stored === undefined ? undefined : restore(stored);
  return answer === undefined ? undefined : { answer, date: date || undefined };
}

async function fetchCopy<Answer>({
  question,
  writeDate = fullDateText,
}: InvestorRecord<Answer>): Promise<Copy<Answer>> {
  let hasHole = false;
  const read = (reply: Fields) => {
    const { value, isWhole } = readWhole(() => question.read(reply));
    hasHole = !isWhole;
    return value;
  };
  return { answer: await answerOrThrow({ ...question, read }), date: writeDate(), hasHole };
}

const queryOf = <Answer>(record: InvestorRecord<Answer>) =>
  queryOptions({
    queryKey: recordKey(record),
    queryFn: () => fetchCopy(record),
    gcTime: Infinity,
    meta: {
      onReply: (copy: Copy<Answer>) => write(record, copy),
    },
  });

/** Makes the stored copy the first content, unless the record is known already, and hands on what is known. */
export async function showStored<Answer>(record: InvestorRecord<Answer>) {
  const queryKey = recordKey(record);
  const session = currentSession();
  const known = () => queryClient.getQueryData<Copy<Answer>>(queryKey);
  const stored = known() ? undefined : await read(record);
  if (stored && !known() && session === currentSession()) {
    // Nobody knows how old it is: it shows, and counts as old.
    queryClient.setQueryData<Copy<Answer>>(queryKey, stored, { updatedAt: 0 });
    const isOutdated = record.isFamilyMoney && appState().hasMoneyMoved;
    if (isOutdated) queryClient.invalidateQueries({ queryKey, exact: true, refetchType: 'none' });
  }
  return known();
}

/** Shows and stores what a reply brought along. */
export function storeAnswer<Answer>(record: InvestorRecord<Answer>, answer: Answer) {
  const copy = { answer, date: fullDateText() };
  queryClient.setQueryData(recordKey(record), copy);
  write(record, copy);
}

/** Shows the stored copy and asks the platform. While an answer is under way, everybody waits for the same one. */
export async function refresh(record: InvestorRecord<any>, tries?: Tries) {
  showStored(record);
  await queryClient.fetchQuery({ ...queryOf(record), ...tries }).catch(() => {});
}

const isSpoiled = (state?: { isInvalidated: boolean; data?: Copy<unknown> }) =>
  state?.isInvalidated === true || state?.data?.hasHole === true;

/**
 * Whether half an hour has passed since the platform last stood by the record, its subject has changed since, or it has
 * a hole.
 */
export function isDue(record: InvestorRecord<any>) {
  const state = queryClient.getQueryState<Copy<unknown>>(recordKey(record));
  return isSpoiled(state) || shouldUpdateData(state?.dataUpdatedAt ?? 0);
}

/**
 * News in one report, an accepted order, a withdrawal: every record of the family's money is due when it is next seen,
 * so that no two screens show two figures for one thing.
 */
export function familyChanged(except?: InvestorRecord<any>) {
  setAppState({ hasMoneyMoved: true });
  return queryClient.invalidateQueries({
    predicate: ({ queryKey, queryHash }) =>
      queryKey.at(-1) === familyMoney && queryHash !== (except && hashKey(recordKey(except))),
    refetchType: 'none',
  });
}

/** Asks whether the platform has newer data than a copy of the given time; a set `status` says yes. */
export const isDataAvailable = (lastUpdate?: string | null) =>
  sendQuestion({
    url: API_URLS.isDataAvailable,
    form: {
      arn_id: getArnIDforAPI(),
      client_id: getClientIDforAPI(),
      last_updated_date: lastUpdate || shortDateTimeText(new Date()),
    },
    read: ({ status }) => Boolean(status),
  });

const newsKey = (record: InvestorRecord<any>) => [...recordKey(record), 'isDataAvailable'];

/**
 * Asks whether the platform has anything newer than the stored copy: true when the record has to be fetched. What is
 * news for one report is news for all. An answer that nothing changed makes the copy fresh again; a lost one leaves
 * everything as it is.
 */
export async function checkForNews<Answer>(record: InvestorRecord<Answer>) {
  const session = currentSession();
  const known = await showStored(record);
  if (!known?.date || known.hasHole) return session === currentSession();
  const state = () => queryClient.getQueryState<Copy<Answer>>(recordKey(record));
  const wasSpoiled = isSpoiled(state());
  const answer = await queryClient
    .fetchQuery({
      queryKey: newsKey(record),
      queryFn: async () => {
        const told = await isDataAvailable(known.date);
        return told.end === 'accepted' ? told.answer : null;
      },
      gcTime: 0,
    })
    .catch(() => null);
  // What has changed since it was asked the platform did not speak of.
  const hasChanged = !wasSpoiled && isSpoiled(state());
  if (answer === false && !hasChanged) queryClient.setQueryData<Copy<Answer>>(recordKey(record), (copy) => copy);
  if (answer && record.isFamilyMoney) familyChanged(record);
  return answer === true;
}

export const useIsAskingForNews = (record: InvestorRecord<any>) =>
  useIsFetching({ queryKey: newsKey(record), exact: true }) > 0;

type Rule = (record: InvestorRecord<any>, tries?: Tries) => Promise<void>;

/**
 * When a record is asked for: always, once it is due, once it is due and the platform has something newer, or once a
 * day. What a daily record has told in this run does not age, unless the family's money has changed since.
 */
const rules = {
  always: refresh,
  async daily(record, tries) {
    const known = await showStored(record);
    const state = queryClient.getQueryState<Copy<unknown>>(recordKey(record));
    const isOfToday = (state?.dataUpdatedAt ?? 0) > 0 || known?.date === record.writeDate?.();
    if (isSpoiled(state) || !isOfToday) await refresh(record, tries);
  },
  async whenDue(record, tries) {
    await showStored(record);
    if (isDue(record)) await refresh(record, tries);
  },
  async askFirst(record, tries) {
    await showStored(record);
    if (isDue(record) && (await checkForNews(record))) await refresh(record, tries);
  },
} satisfies Record<string, Rule>;

/** Asks for a record by a rule that its screen chooses at the moment; most say it once, to `useReport`. */
export const refreshBy = (record: InvestorRecord<any>, rule: keyof typeof rules, tries?: Tries) =>
  rules[rule](record, tries);

export interface AskedRecord<Answer> extends Asked<Answer> {
  /** The moment of the last answer. */
  date?: string;
  /** When the platform last stood by it, in milliseconds; 0 for a copy that nobody has asked about yet. */
  confirmedAt: number;
  /** The last asking brought nothing: what is known, if anything, may be out of date. */
  isLost: boolean;
}

/** Follows a record. Asking is left to the screen. */
export function useRecord<Answer>(
  record: InvestorRecord<Answer>,
  askAgain = () => refresh(record),
): AskedRecord<Answer> {
  const { data, dataUpdatedAt, isFetching, isError } = useQuery({ ...queryOf(record), enabled: false });
  const isLost = isError && !isFetching;
  return {
    answer: data?.answer,
    date: data?.date,
    confirmedAt: dataUpdatedAt,
    isAsking: isFetching,
    isLost,
    isMissing: isLost && data === undefined,
    ...usePull(askAgain),
    askAgain,
  };
}

/**
 * Follows a record and asks for it by its rule: when the screen comes into view, when another choice makes it another
 * record, and when the investor pulls. A page that is not shown yet asks for nothing.
 */
export function useReport<Answer>(
  record: InvestorRecord<Answer>,
  rule: keyof typeof rules,
  { isShown = true, tries }: { isShown?: boolean; tries?: Tries } = {},
): AskedRecord<Answer> {
  const askByRule = () => refreshBy(record, rule, tries);
  useReturn(() => void (isShown && askByRule()), { again: `${isShown} ${hashKey(recordKey(record))}` });
  return useRecord(record, askByRule);
}
