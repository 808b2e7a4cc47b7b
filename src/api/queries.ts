import {
  CancelledError,
  MutationCache,
  QueryCache,
  QueryClient,
  useMutation,
  useQueryClient,
  type MutationKey,
} from '@tanstack/react-query';

import { api } from './api';
import type { ApiReply, ApiRequest, HttpReply } from './types';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Tells the investor. Called once for each request, however many views wait for it. */
      onFailure?: (failure: Error) => void;
      /** Keeps what a reply brought. What comes after a sign-out brings nothing. */
      onReply?: (data: any) => void;
    };
  }
}

/**
 * Nothing is repeated by itself, and nothing waits for a network that the phone believes to be missing:
 * a request that cannot go out fails at once and its screen says so.
 */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (failure, { meta }) => meta?.onFailure?.(failure),
    onSuccess: (data, { meta }) => meta?.onReply?.(data),
  }),
  // A request's failure is answered where it was sent, so what arrives here is a mistake of the app's own.
  mutationCache: new MutationCache({ onError: ({ stack }) => console.error(stack) }),
  defaultOptions: {
    queries: { retry: false, networkMode: 'always', refetchOnWindowFocus: false, refetchOnReconnect: false },
    mutations: { retry: false, networkMode: 'always' },
  },
});

/** A failed request, as queries hand it on. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly reply?: HttpReply<any>,
  ) {
    super(message);
  }
}

/** The platform answered, and its answer was no; the message is the platform's own. */
export class Refusal extends Error {}

/** One request for a query function: the whole reply, or a throw that TanStack Query understands. */
export async function ask<Body = ApiReply>(request: ApiRequest): Promise<HttpReply<Body>> {
  const outcome = await api<Body>(request);
  if (outcome.end === 'gone') throw new CancelledError({ silent: true });
  if (outcome.end === 'failed') throw new RequestFailure(outcome.message, outcome.reply);
  return outcome;
}

/**
 * Something that must not happen twice: an order, a sign-in, a registration. It is held from the very tap,
 * before any drawing, until `act` has finished, so a second tap in the same moment starts nothing.
 */
export function useAction<Input = void>(key: MutationKey, act: (input: Input) => Promise<unknown>) {
  const client = useQueryClient();
  const { mutate, isPending } = useMutation({ mutationKey: key, mutationFn: act });
  const start = (input: Input) => {
    if (!client.isMutating({ mutationKey: key, exact: true })) mutate(input);
  };
  return [start, isPending] as const;
}
