import type { Question } from '@/api/questions';
import { submit } from '@/components/messages';
import { begunOnce } from '@/session/begun';

/** The address of the page on which the investor pays, unless nobody waits for it any more. */
export async function paymentPage(question: Question<string>, isWaiting: () => boolean) {
  const address = await begunOnce(question, isWaiting, () => submit(question));
  return isWaiting() ? address : undefined;
}
