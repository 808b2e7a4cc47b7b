import type { Question } from '@/api/questions';
import { faultIn, type FieldCheck } from '@/components/faults';
import { passes, type Fault } from '@/components/messages';
import { knownAnswer, refetchAnswer } from '@/session/answers';

/**
 * Whether the platform lets the investor in. What a former answer would refuse is asked for once more first. Where that
 * gets lost, the investor hears so, and no refusal.
 */
export async function passesByNow<Answer>(
  question: Question<Answer>,
  faultOf: (answer: Answer | undefined) => Fault,
  isInFront: () => boolean,
) {
  if (faultOf(knownAnswer(question)) === undefined) return true;
  const latest = await refetchAnswer(question);
  return latest !== undefined && isInFront() && passes(faultOf(latest));
}

/** The same for a form that is checked by an answer, such as a balance. What is wrong by any needs none. */
export async function formPassesByNow<Answer>(
  question: Question<Answer>,
  checksBy: (answer: Answer | undefined) => readonly FieldCheck[],
  tell: (checks: readonly FieldCheck[]) => boolean,
) {
  if (!tell(checksBy(undefined))) return false;
  if (!faultIn(checksBy(knownAnswer(question)))) return true;
  const latest = await refetchAnswer(question);
  return latest !== undefined && tell(checksBy(latest));
}
