import type { Asked } from '@/session/answers';

/** What was lost on its way is asked for once more, and the order has to wait for it: true then. */
export function askForLost(answers: readonly Asked<unknown>[]) {
  const lost = answers.filter(({ isMissing, isRefused }) => isMissing && !isRefused);
  for (const { askAgain } of lost) void askAgain();
  return lost.length > 0;
}
