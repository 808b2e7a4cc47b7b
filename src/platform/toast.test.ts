/*
 * Checks that a toast opened in the background keeps its full time for the return. Fake timers and
 * a mocked AppState let the test set both the clock and the state.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { changeMessages } from './shownMessages';
import { openToast } from './toast';

/**
 * Hoisted because the mock's factory runs while the imports load, and toast.ts registers its
 * listener at that moment.
 */
const phone = vi.hoisted(() => ({ currentState: 'active', turn: () => {} }));
vi.mock('react-native', () => ({
  AppState: Object.assign(phone, { addEventListener: (_: string, turn: () => void) => void (phone.turn = turn) }),
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function isShown() {
  let toast: unknown;
  // An empty change leaves the messages as they are, so this only reads them.
  changeMessages((shown) => ((toast = shown.toast), {}));
  return toast !== undefined;
}

test('a message that came while the exchange’s page lay on top is still there when the investor comes back', () => {
  const turn = (state: string) => {
    phone.currentState = state;
    phone.turn();
  };
  // No timer starts while away, so the minute below costs the toast nothing.
  turn('background');
  openToast({ text: 'Order received', seconds: 2, position: 'center' });
  vi.advanceTimersByTime(60_000);
  turn('active');
  vi.advanceTimersByTime(1900);
  expect(isShown()).toBe(true);
  vi.advanceTimersByTime(200);
  expect(isShown()).toBe(false);
});
