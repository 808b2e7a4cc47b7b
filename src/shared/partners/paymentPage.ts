import type { Question } from '@/api/questions';
import { submit } from '@/components/messages';
import { begunOnce } from '@/session/begun';

/** Nobody says how long such a page lives. An old one may be dead, and a new one costs nothing. */
const goodFor = 5 * 60_000;

/** The address of the page on which the investor pays, unless nobody waits for it any more. */
export async function paymentPage(question: Question<string>, isWaiting: () => boolean) {
  const address = await begunOnce({ kind: question, goodFor, isWaiting }, () => submit(question));
  return isWaiting() ? address : undefined;
}
