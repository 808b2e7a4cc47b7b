import { CancelledError, MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';

import { sendQuestion, type Question, type Told, type Words } from './questions';

/** Why there is no answer: the platform refused, or nothing sound came back. */
export type Failure = Extract<Told<unknown>, { end: 'refused' | 'lost' }>;

export class Unanswered extends Error {
  constructor(
    readonly failure: Failure,
    /** Those of the question that was sent: several may wait for one answer, each with its own. */
    readonly words?: Words,
  ) {
    super(failure.message || failure.end);
  }
}

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Keeps what a reply brought. What comes after a sign-out brings nothing. */
      onReply?: (data: any) => void;
    };
  }
}

let showFailure: (failure: Failure, words?: Words) => void = () => {};

/** Hears of each request for an answer that failed: once, however many views wait for it. */
export function onUnanswered(listener: typeof showFailure) {
  showFailure = listener;
}

/** From which age on an answer is asked for anew: from any, also below zero, after a clock that was ahead. */
export const anyAge = -Infinity;

/**
 * Nothing is repeated by itself, and nothing waits for a network that the phone believes to be missing:
 * a request that cannot go out fails at once and its screen says so.
 */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError(error) {
      if (error instanceof Unanswered) showFailure(error.failure, error.words);
      else console.error(error.stack);
    },
    onSuccess: (data, { meta }) => meta?.onReply?.(data),
  }),
  // A request's failure is answered where it was sent, so what arrives here is a mistake of the app's own.
  mutationCache: new MutationCache({ onError: ({ stack }) => console.error(stack) }),
  defaultOptions: {
    queries: {
      staleTime: anyAge,
      retry: false,
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
    mutations: { retry: false, networkMode: 'always' },
  },
});

/** Waits until nothing is being asked for, though no longer than a few seconds. */
export const untilAnswered = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
    const look = () => void (queryClient.isFetching() || end());
    const timer = setTimeout(end, 5000);
    const stop = queryClient.getQueryCache().subscribe(look);
    look();
  });

/** One request for a query function: the answer, or a throw that TanStack Query understands. */
export async function answerOrThrow<Answer>(question: Question<Answer>, signal?: AbortSignal): Promise<Answer> {
  const told = await sendQuestion(question, signal);
  if (told.end === 'accepted') return told.answer;
  if (told.end === 'gone') throw new CancelledError({ silent: true });
  throw new Unanswered(told, question.words);
}
