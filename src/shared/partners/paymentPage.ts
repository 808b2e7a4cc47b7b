import { queryClient } from '@/api/queries';
import type { Question } from '@/api/questions';
import { submit } from '@/components/messages';
import { keyOf, know } from '@/session/answers';

/**
 * The address of the page on which the investor pays. One that comes when nobody waits for it any more serves the next
 * try of this kind, so that no second payment is begun.
 */
export async function paymentPage(question: Question<string>, isWaiting: () => boolean) {
  const address = queryClient.getQueryData<string>(keyOf(question)) ?? (await submit(question));
  if (!address) return undefined;
  if (!isWaiting()) return know(question, address);
  queryClient.removeQueries({ queryKey: keyOf(question), exact: true });
  return address;
}
