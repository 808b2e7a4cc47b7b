import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { begunOnce } from './begun';
import { logoutActions } from './sessionActions';
import { setClientID } from './sessionStore';

const minutes = 60_000;

let count: number;
/** What comes of asking for a payment; its number tells whether it is a new one. */
const pay = (amount: number, isWaiting = true) =>
  begunOnce(
    {
      kind: { url: 'https://partner.example/pay', json: { amount } },
      goodFor: 5 * minutes,
      isWaiting: () => isWaiting,
    },
    async () => ++count,
  );

beforeEach(() => {
  vi.useFakeTimers();
  logoutActions();
  setClientID('7');
  count = 0;
});
afterEach(() => void vi.useRealTimers());

test('what came too late serves the next try, once, and for its own amount alone', async () => {
  await pay(500, false);
  expect([await pay(700), await pay(500), await pay(500)]).toEqual([2, 1, 3]);
});

test.each([
  ['is good to its end', () => vi.advanceTimersByTime(5 * minutes - 1), 1],
  ['is not taken up after it', () => vi.advanceTimersByTime(5 * minutes), 2],
  [
    'is not kept for longer by a try that nobody waited for either',
    async () => {
      vi.advanceTimersByTime(3 * minutes);
      await pay(500, false);
      vi.advanceTimersByTime(3 * minutes);
    },
    2,
  ],
  [
    'ends with the session',
    () => {
      logoutActions();
      setClientID('7');
    },
    2,
  ],
  ['is nothing for another investor', () => setClientID('8'), 2],
])('what came too late %s', async (_, happen, expected) => {
  await pay(500, false);
  await happen();
  expect(await pay(500)).toBe(expected);
});
