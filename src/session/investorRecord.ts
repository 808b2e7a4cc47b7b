import { hashKey, queryOptions, useIsFetching, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { answerOrThrow, queryClient } from '@/api/queries';
import { sendQuestion, type Question } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { fieldsOf, readWhole, type Fields } from '@/utils/fields';
import { fullDateText, shortDateTimeText } from '@/utils/storedDates';
import { pastMoment, shouldUpdateData } from '@/utils/timing';

import { answerKey, useAnswer, usePull, type Answered, type Asked, type Tries } from './answers';
import { appState, setAppState, useAppState } from './appState';
import { getArnIDforAPI, getClientIDforAPI } from './sessionStore';
import { asyncStorageKeys as keys, getStorageItems, readRecord, save, sessionSaver } from './storage';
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
  /** Goes out of date with every order, statement and withdrawal: see `hasMoneyChangedSince`. */
  isFamilyMoney?: boolean;
}

interface Copy<Answer> {
  answer: Answer;
  /** In milliseconds; 0 where nobody knows. */
  askedAt: number;
  /** The same, as the platform reads it back. An answer that lacks something has none. */
  date?: string;
}

const recordKey = ({ question }: InvestorRecord<any>) => [...answerKey(question), 'kept'];

/** What is known of the family's money is out of date if it was asked for before that money last changed. */
const hasMoneyChangedSince = (askedAt: number) => pastMoment(appState().moneyChangedAt) > pastMoment(askedAt);

/** For what is in view when the money changes: beside newer figures it would not add up. */
const useMoneyChange = () => useAppState(({ moneyChangedAt }) => moneyChangedAt);

const latest = (...moments: number[]) => Math.max(...moments.map(pastMoment));

function outdateMoney(changedAt: number) {
  setAppState(({ moneyChangedAt }) => ({ moneyChangedAt: latest(moneyChangedAt, changedAt) }));
  // The copies on the phone, which it is compared with, are dated to the second.
  return save(keys.moneyChangedAt, Math.floor(changedAt / 1000) * 1000);
}

/**
 * An accepted order, a withdrawal, a way out to where an order is paid for: whatever tells of the family's money is due
 * when it is next seen, so that no two screens show two figures for one thing.
 */
export function familyChanged() {
  const moneyMovedAt = Date.now();
  setAppState({ moneyMovedAt });
  void save(keys.moneyMovedAt, moneyMovedAt);
  return outdateMoney(moneyMovedAt);
}

/**
 * For the app's return to the front: what was ordered may have been paid for or authorised outside. Half an hour after
 * the last move the platform is asked by itself.
 */
export function moneyMayHaveMoved() {
  if (!shouldUpdateData(appState().moneyMovedAt)) void outdateMoney(Date.now());
}

const readEntries = async (names: readonly string[]) =>
  Object.fromEntries(await Promise.all(names.map(async (name) => [name, await readRecord(name)] as const)));

async function write<Answer>({ key, dateKey }: InvestorRecord<Answer>, { answer, date = '' }: Copy<Answer>) {
  const saveDate = sessionSaver();
  const fields = typeof key === 'string' ? { [key]: answer } : fieldsOf(answer);
  const names = [key].flat().filter((name) => fields[name] !== undefined);
  const areStored = await Promise.all(names.map((name) => save(name, fields[name])));
  // Where the phone has no room, the older copy stays: with the new date it would pass for the new one.
  if (dateKey && areStored.every(Boolean)) saveDate(dateKey, date);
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
  return answer === undefined ? undefined : { answer, askedAt: pastMoment(date), date: date || undefined };
}

async function fetchCopy<Answer>({
  question,
  writeDate = fullDateText,
}: InvestorRecord<Answer>): Promise<Copy<Answer>> {
  const askedAt = Date.now();
  let date: string | undefined = writeDate();
  const read = (reply: Fields) => {
    const { value, isWhole } = readWhole(() => question.read(reply));
    if (!isWhole) date = undefined;
    return value;
  };
  const answer = await answerOrThrow({ ...question, read });
  return { answer, askedAt, date };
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

/** An earlier run may have known of an order or of news. */
async function recallMoney() {
  const session = currentSession();
  const [movedAt = 0, changedAt = 0] = await Promise.all([
    readRecord<number>(keys.moneyMovedAt),
    readRecord<number>(keys.moneyChangedAt),
  ]);
  if (session !== currentSession()) return;
  setAppState(({ moneyMovedAt, moneyChangedAt }) => ({
    moneyMovedAt: latest(moneyMovedAt, movedAt),
    moneyChangedAt: latest(moneyChangedAt, changedAt),
  }));
}

/** Makes the stored copy the first content, unless the record is known already, and hands on what is known. */
export async function showStored<Answer>(record: InvestorRecord<Answer>) {
  const queryKey = recordKey(record);
  const session = currentSession();
  const known = () => queryClient.getQueryData<Copy<Answer>>(queryKey);
  if (known()) return known();
  const [stored] = await Promise.all([read(record), record.isFamilyMoney && recallMoney()]);
  if (session !== currentSession()) return undefined;
  // Nobody knows how old it is: it shows, and counts as old.
  if (stored && !known()) queryClient.setQueryData<Copy<Answer>>(queryKey, stored, { updatedAt: 0 });
  return known();
}

/** Shows and stores what a reply brought along. */
export function storeAnswer<Answer>(record: InvestorRecord<Answer>, answer: Answer) {
  const copy = { answer, askedAt: Date.now() };
  queryClient.setQueryData<Copy<Answer>>(recordKey(record), copy);
  void write(record, copy);
}

/** Shows the stored copy and asks the platform. While an answer is under way, everybody waits for the same one. */
export async function refresh(record: InvestorRecord<any>, tries?: Tries) {
  void showStored(record);
  const copy = await queryClient.fetchQuery({ ...queryOf(record), ...tries }).catch(() => undefined);
  if (copy && record.isFamilyMoney && hasMoneyChangedSince(copy.askedAt)) await refresh(record, tries);
}

const stateOf = (record: InvestorRecord<any>) => queryClient.getQueryState<Copy<unknown>>(recordKey(record));

/** The last asking got lost, or the record's subject has changed since. */
function isOutdated(record: InvestorRecord<any>) {
  const { data, status } = stateOf(record) ?? {};
  return status === 'error' || (record.isFamilyMoney === true && hasMoneyChangedSince(data?.askedAt ?? 0));
}

/** Whether half an hour has passed since the platform last stood by the record, or it is out of date before that. */
export const isDue = (record: InvestorRecord<any>) =>
  shouldUpdateData(stateOf(record)?.dataUpdatedAt ?? 0) || isOutdated(record);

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
 * Whether a record of the family's money has to be fetched. The platform is asked for anything newer, unless the copy has
 * no date to ask with or the family's money is known to have changed. What is news for one report is news for all. An
 * answer that nothing changed makes the copy fresh again; a lost one leaves everything as it is.
 */
export async function checkForNews(record: InvestorRecord<any>) {
  const session = currentSession();
  const known = await showStored(record);
  if (!pastMoment(known?.date) || isOutdated(record)) return session === currentSession();
  const askedAt = Date.now();
  const hasNews = await queryClient
    .fetchQuery({
      queryKey: newsKey(record),
      queryFn: async () => {
        const told = await isDataAvailable(known!.date);
        return told.end === 'accepted' ? told.answer : null;
      },
      gcTime: 0,
    })
    .catch(() => null);
  if (hasNews) void outdateMoney(askedAt);
  // What has changed since it was asked the platform did not speak of.
  else if (hasNews === false && !isOutdated(record)) queryClient.setQueryData(recordKey(record), (copy) => copy);
  return isOutdated(record);
}

export const useIsAskingForNews = (record: InvestorRecord<any>) =>
  useIsFetching({ queryKey: newsKey(record), exact: true }) > 0;

/** When a record is asked for. */
const rules = {
  always: () => true,
  whenDue: isDue,
  askFirst: (record) => isDue(record) && checkForNews(record),
  /** What it has told in this run does not age. */
  daily(record) {
    const { data, dataUpdatedAt } = stateOf(record) ?? {};
    if (!data?.date) return isDue(record);
    return isOutdated(record) || (!dataUpdatedAt && data.date !== record.writeDate?.());
  },
} satisfies Record<string, (record: InvestorRecord<any>) => boolean | Promise<boolean>>;

/** Asks for a record by a rule that its screen chooses at the moment; most say it once, to `useReport`. */
export async function refreshBy(record: InvestorRecord<any>, rule: keyof typeof rules, tries?: Tries) {
  const session = currentSession();
  await showStored(record);
  if (session === currentSession() && (await rules[rule](record))) await refresh(record, tries);
}

export interface AskedRecord<Answer> extends Asked<Answer> {
  /** When it was asked for, in milliseconds; 0 where nobody knows. */
  askedAt: number;
  /** When the platform last stood by it; 0 for a copy that nobody has asked about yet. */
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
    askedAt: pastMoment(data?.askedAt),
    confirmedAt: pastMoment(dataUpdatedAt),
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
  const change = useMoneyChange();
  useReturn(() => void (isShown && askByRule()), {
    // Where money moves outside the app, the report may be what the investor comes back to.
    fromOutside: record.isFamilyMoney,
    again: `${isShown} ${hashKey(recordKey(record))} ${record.isFamilyMoney ? change : ''}`,
  });
  // Whoever pulls at a report that lacks something wants it now.
  const askAgain = () => (stateOf(record)?.data?.date ? askByRule() : refresh(record, tries));
  return useRecord(record, askAgain);
}

/** An answer about the family's money that the phone does not keep. Back in view, it is asked for anew if that has changed. */
export function useFamilyAnswer<Answer>(question: Question<Answer> | undefined, isShown = true): Answered<Answer> {
  const answeredFrom = useRef(0);
  const asked = useAnswer(
    question && {
      ...question,
      notice(reply, askedAt) {
        question.notice?.(reply, askedAt);
        answeredFrom.current = askedAt;
      },
    },
  );
  const change = useMoneyChange();
  useReturn(() => void (isShown && hasMoneyChangedSince(answeredFrom.current) && asked.askAgain()), {
    fromOutside: true,
    // The first answer may have been on its way when the money changed.
    again: `${isShown} ${change} ${asked.answer === undefined}`,
  });
  return asked;
}
