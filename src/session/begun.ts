import { queryClient } from '@/api/queries';
import type { Question } from '@/api/questions';

import { answerKey } from './answers';

/**
 * For what begins by being asked for, such as a payment or a check of the investor's identity. What comes when nobody
 * waits for it any more serves the next try of this kind, so that nothing is begun twice.
 */
export async function begunOnce<Begun>(
  kind: Pick<Question<Begun>, 'url' | 'json'>,
  isWaiting: () => boolean,
  begin: () => Promise<Begun | undefined>,
) {
  const queryKey = answerKey(kind);
  const begun = queryClient.getQueryData<Begun>(queryKey) ?? (await begin());
  if (isWaiting()) queryClient.removeQueries({ queryKey, exact: true });
  else if (begun) queryClient.setQueryData<Begun>(queryKey, begun);
  return begun;
}
