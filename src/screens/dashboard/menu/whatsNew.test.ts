import { afterEach, expect, test, vi } from 'vitest';

import { isWhatsNewDue } from './whatsNew';

afterEach(() => vi.useRealTimers());

const minute = 60_000;

test.each([
  ['49 hours ago', 49 * 60, true],
  ['48 hours and 59 minutes ago', 48 * 60 + 59, false],
  ['an hour from now', -60, false],
])('shown %s', (_, minutesAgo, isDue) => {
  vi.useFakeTimers({ now: Date.UTC(2026, 11, 17) });
  expect(isWhatsNewDue(String(Date.now() - minutesAgo * minute))).toBe(isDue);
});

test('news never shown are due', () => expect(isWhatsNewDue(null)).toBe(true));
