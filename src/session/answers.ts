import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { answerOrThrow, anyAge, queryClient, Unanswered } from '@/api/queries';
import type { Question } from '@/api/questions';

import { getArnIDforAPI, getClientIDString } from './sessionStore';

/** What a view knows of a question: its answer, and how asking for it goes. Lists and pages take it whole. */
export interface Asked<Answer> {
  answer: Answer | undefined;
  isAsking: boolean;
  /** Nothing is known and nothing is on its way. What could not be loaded must not be told as "there is none". */
  isMissing: boolean;
  /** What is missing was not lost: the platform has said no. */
  isRefused?: boolean;
  /** The investor pulled for it, so the list itself shows that it is on its way. */
  isPulled: boolean;
  pull: () => void;
  askAgain: () => Promise<unknown>;
}

/** An answer that is asked for by its view. */
export interface Answered<Answer> extends Asked<Answer> {
  /** The last asking has brought it. Otherwise it may be out of date. */
  isCurrent: boolean;
}

/** The session and the request are the key: no answer appears under another name or beside another choice. */
export const answerKey = ({ url, form, json, about }: Pick<Question<any>, 'url' | 'form' | 'json' | 'about'>) => [
  getArnIDforAPI(),
  getClientIDString(),
  ...(about ? [about] : [url, form ?? json ?? null]),
];

const isEmpty = (answer: unknown) => answer === undefined || (Array.isArray(answer) && answer.length === 0);

interface Options {
  /**
   * An answer goes with its screen. One kept for the "session" shows at once on the next screen, which asks anew; one
   * asked "once" is not asked for again, unless it is empty.
   */
  kept?: 'session' | 'once';
  /** False shows what is known and sends nothing. */
  asks?: boolean;
  /** Milliseconds after which it is asked for again, as long as the view is there. */
  every?: number;
}

/** Marks what the investor pulled for, as long as it is on its way. */
export function usePull(ask: () => Promise<unknown>) {
  const [isPulled, setIsPulled] = useState(false);
  const pull = () => {
    setIsPulled(true);
    void ask().finally(() => setIsPulled(false));
  };
  return { isPulled, pull };
}

/** For a page made of several answers, all of which a pull asks for anew. */
export const usePullAll = (...asked: readonly Pick<Asked<unknown>, 'askAgain'>[]) =>
  usePull(() => Promise.all(asked.map(({ askAgain }) => askAgain())));

/** The answer to a view's present question. Without a question there is none. */
export function useAnswer<Answer>(
  question: Question<Answer> | undefined,
  { kept, asks = true, every = 0 }: Options = {},
): Answered<Answer> {
  const { data, isFetching, isSuccess, isError, error, refetch } = useQuery({
    queryKey: question ? answerKey(question) : ['no question'],
    queryFn: ({ signal }) => answerOrThrow(question!, signal),
    enabled: asks && question !== undefined,
    gcTime: kept ? Infinity : 0,
    staleTime: ({ state }) => (kept === 'once' && !isEmpty(state.data) ? Infinity : anyAge),
    refetchInterval: every || false,
  });
  const askAgain = () => (question ? refetch() : Promise.resolve());
  const isMissing = isError && data === undefined && !isFetching;
  return {
    answer: data,
    isAsking: isFetching,
    isCurrent: isSuccess && !isFetching,
    isMissing,
    isRefused: isMissing && error instanceof Unanswered && error.failure.end === 'refused',
    ...usePull(askAgain),
    askAgain,
  };
}

/**
 * A lost request is sent again up to three times before the investor hears of it. The failures are counted for as
 * long as the screen exists: an answer between them does not give the tries back.
 */
export function threeMoreTries(retryDelay = 3000) {
  let failures = 0;
  return {
    retryDelay,
    retry(_: number, error: Error) {
      if (!(error instanceof Unanswered) || error.failure.end !== 'lost') return false;
      failures = failures < 3 ? failures + 1 : 0;
      return failures > 0;
    },
  };
}

export type Tries = ReturnType<typeof threeMoreTries>;

/**
 * Asks on a tap and keeps the answer for the screens to come. What goes wrong is told; then there is none. What is
 * asked "once" is known from then on.
 */
export const fetchAnswer = <Answer>(
  question: Question<Answer>,
  { kept = 'session', tries }: Pick<Options, 'kept'> & { tries?: Tries } = {},
): Promise<Answer | undefined> =>
  queryClient
    .fetchQuery({
      queryKey: answerKey(question),
      queryFn: () => answerOrThrow(question),
      gcTime: Infinity,
      staleTime: kept === 'once' ? Infinity : anyAge,
      ...tries,
    })
    .catch(() => undefined);

/** What is known of a question, without asking. */
export const knownAnswer = <Answer>(question: Question<Answer>) =>
  queryClient.getQueryData<Answer>(answerKey(question));

/** Whether the last asking got lost: what is known, if anything, may be out of date. */
export function wasLost(question: Question<unknown>) {
  const error = queryClient.getQueryState(answerKey(question))?.error;
  return error instanceof Unanswered && error.failure.end === 'lost';
}

/** For an answer that has come with another. */
export const keepAnswer = <Answer>(question: Question<Answer>, answer: Answer) =>
  void queryClient.setQueryData(answerKey(question), answer);

/** Like `fetchAnswer`, for when an answer on its way may already be wrong. */
export async function refetchAnswer<Answer>(question: Question<Answer>) {
  // Whoever waits for that one hears nothing, and not what was known before.
  await queryClient.cancelQueries({ queryKey: answerKey(question), exact: true }, { silent: true });
  return fetchAnswer(question);
}
