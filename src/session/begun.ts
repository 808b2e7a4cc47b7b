import { queryClient } from '@/api/queries';
import type { Question } from '@/api/questions';

import { answerKey } from './answers';

const begunLate = 'begun late';

// No view follows it, and it has to be there for whoever comes back.
queryClient.setQueryDefaults([begunLate], { gcTime: Infinity });

interface Beginning {
  /** What tells it from others of this investor, such as the amount. */
  kind: Pick<Question<unknown>, 'url' | 'json'>;
  /** Milliseconds in which it can still be taken up. A sign-out ends it in any case. */
  goodFor: number;
  isWaiting: () => boolean;
}

/**
 * For what begins by being asked for, such as a payment. What comes when nobody waits for it any more serves
 * the next try of this kind, so that nothing is begun twice.
 */
export async function begunOnce<Begun>(
  { kind, goodFor, isWaiting }: Beginning,
  begin: () => Promise<Begun | undefined>,
) {
  const queryKey = [begunLate, ...answerKey(kind)];
  const late = queryClient.getQueryState<Begun>(queryKey);
  const isGood = late?.data !== undefined && Date.now() - late.dataUpdatedAt < goodFor;
  const begun = isGood ? late.data : await begin();
  if (isWaiting()) queryClient.removeQueries({ queryKey, exact: true });
  else if (begun && !isGood) queryClient.setQueryData<Begun>(queryKey, begun);
  return begun;
}
