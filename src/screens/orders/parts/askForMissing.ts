import type { Asked } from '@/session/answers';

/** A form that lacks an answer asks for it once more, since the investor wants to go on. */
export function askForMissing(...answers: Pick<Asked<unknown>, 'isMissing' | 'askAgain'>[]) {
  for (const { isMissing, askAgain } of answers) if (isMissing) void askAgain();
}
