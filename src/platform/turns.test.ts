/*
 * Follows three pop-ups through one queue with fake timers. It covers a waiter that leaves before
 * its turn, the pause after the shown one leaves, and a queue that has run empty.
 */
import { expect, test, vi } from 'vitest';

import { createTurns } from './turns';

test('pop-ups come one after the other, and who gave up is passed over', () => {
  vi.useFakeTimers();
  const shown: string[] = [];
  const takeTurn = createTurns();
  const show = (name: string) => takeTurn(() => shown.push(name));
  const [leaveFirst, leaveSecond, leaveThird] = [show('first'), show('second'), show('third')];
  expect(shown).toEqual(['first']);
  // The second is only waiting and drops out at once; the first keeps its place until its timer
  // has run.
  leaveSecond();
  leaveFirst();
  expect(shown).toEqual(['first']);
  vi.runAllTimers();
  expect(shown).toEqual(['first', 'third']);
  leaveThird();
  vi.runAllTimers();
  takeTurn(() => shown.push('later'));
  expect(shown).toEqual(['first', 'third', 'later']);
  vi.useRealTimers();
});
