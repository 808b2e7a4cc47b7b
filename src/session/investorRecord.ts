import { queryOptions, skipToken, useIsFetching, useQuery, type QueryKey } from '@tanstack/react-query';

import { RequestFailure, queryClient } from '@/api/queries';
import { currentOwner } from '@/api/requestOwner';
import { shouldUpdateData } from '@/utils/timing';

import { getArnIDforAPI, getClientIDString } from './sessionStore';
import { isDataAvailable } from './sharedCalls';
import { readRecord, save } from './storage';

/**
 * Something that the platform tells about the signed-in investor. Views follow it with `useRecord`; when to ask is
 * the screen's decision. It outlives the screen and ends with the session.
 */
export interface InvestorRecord<Data> {
  /** Its name among the investor's records; the id of a member or of a choice follows. */
  name: QueryKey;
  /** Asks and shapes the reply. What it throws leaves the last data standing. */
  load?: () => Promise<Data>;
  /** Tells the investor what went wrong, once for each request. */
  onFailure?: (failure: Error) => void;
  /** The copy on the phone, for what survives the app's end. */
  read?: () => Promise<Data | undefined>;
  write?: (data: Data) => void;
}

/** A record that is stored whole, under its own name. */
export const keptAs = <Data>(key: string): InvestorRecord<Data> => ({
  name: [key],
  read: () => readRecord<Data>(key),
  write: (data) => save(key, data),
});

/** The session is in the key, so what one investor's request brings can never appear under another's name. */
const keyOf = ({ name }: InvestorRecord<any>) => [getArnIDforAPI(), getClientIDString(), ...name];

const queryOf = <Data>(record: InvestorRecord<Data>) =>
  queryOptions({
    queryKey: keyOf(record),
    queryFn: record.load ?? skipToken,
    meta: { onFailure: record.onFailure, onReply: record.write },
    gcTime: Infinity,
  });

export const useRecord = <Data>(record: InvestorRecord<Data>) => useQuery({ ...queryOf(record), enabled: false });

/** Makes the stored copy the first content, unless the record is known already, and hands on what is known. */
export async function showStored<Data>(record: InvestorRecord<Data>) {
  const key = keyOf(record);
  const owner = currentOwner();
  const known = () => queryClient.getQueryData<Data>(key);
  const stored = known() ? undefined : await record.read?.();
  if (stored && !known() && owner === currentOwner()) {
    // Nobody knows how old it is: it shows, and counts as old.
    queryClient.setQueryData<Data>(key, stored, { updatedAt: 0 });
  }
  return known();
}

/** Shows and stores what a reply brought along. */
export function put<Data>(record: InvestorRecord<Data>, data: Data) {
  queryClient.setQueryData(keyOf(record), data);
  record.write?.(data);
}

/** Shows the stored copy and asks the platform. While an answer is under way, everybody waits for the same one. */
export async function refresh(record: InvestorRecord<any>, tries?: ReturnType<typeof threeMoreTries>) {
  showStored(record);
  await queryClient.fetchQuery({ ...queryOf(record), ...tries }).catch(() => {});
}

/** Like `refresh`, for when the answer under way may already be wrong. */
export async function refreshAnew(record: InvestorRecord<any>) {
  await queryClient.cancelQueries({ queryKey: keyOf(record), exact: true });
  await refresh(record);
}

/**
 * A lost request is sent again up to three times before the investor hears of it. The failures are counted for as
 * long as the screen exists: an answer between them does not give the tries back.
 */
export function threeMoreTries() {
  let failures = 0;
  return {
    retryDelay: 3000,
    retry(_: number, failure: Error) {
      if (!(failure instanceof RequestFailure)) return false;
      failures = failures < 3 ? failures + 1 : 0;
      return failures > 0;
    },
  };
}

/** Whether half an hour has passed since the platform last stood by the record. */
export const isDue = (record: InvestorRecord<any>) =>
  shouldUpdateData(queryClient.getQueryState(keyOf(record))?.dataUpdatedAt ?? 0);

interface Dated {
  /** The moment of the last fetch, as the platform reads it back. */
  date?: string;
}

const questionOf = (record: InvestorRecord<any>) => [...keyOf(record), 'isDataAvailable'];

/**
 * Shows the stored copy and asks whether the platform has anything newer: true when the record has to be fetched.
 * An answer that nothing changed makes it fresh again; a lost one leaves everything as it is.
 */
export async function hasNews<Data extends Dated>(record: InvestorRecord<Data>) {
  const owner = currentOwner();
  const known = await showStored(record);
  if (!known?.date) return owner === currentOwner();
  const answer = await queryClient
    .fetchQuery({
      queryKey: questionOf(record),
      queryFn: async () => {
        const outcome = await isDataAvailable(known.date);
        return outcome.end === 'reply' ? Boolean(outcome.data?.status) : null;
      },
      gcTime: 0,
    })
    .catch(() => null);
  if (answer === false) queryClient.setQueryData<Data>(keyOf(record), (data) => data);
  return answer === true;
}

export const useIsAskingForNews = (record: InvestorRecord<any>) =>
  useIsFetching({ queryKey: questionOf(record), exact: true }) > 0;
