import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import * as timing from './timing';

const setNow = (...parts: [number, number, number, number?]) => vi.setSystemTime(new Date(...parts));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('an adult was born at least 18 years ago, on a leap day too', () => {
  setNow(2024, 1, 29);
  expect(timing.get18YearsBackDateForBirthDate()).toBe('2006-03-01');
});

test.each([
  [90_061_000, [1, 1, 1, 1]],
  [999, [0, 0, 0, 0]],
  [-1, [-1, -1, -1, -1]],
])('with %i ms left the count-down shows %o', (left, parts) => {
  expect(Object.values(timing.getCountDownTime(Date.now() + left))).toEqual(parts);
});

test('a report is fetched again after more than half an hour', () => {
  const halfAnHourAgo = Date.now() - 1_800_000;
  expect(timing.shouldUpdateData(halfAnHourAgo)).toBe(false);
  expect(timing.shouldUpdateData(halfAnHourAgo - 1)).toBe(true);
  expect(timing.shouldUpdateData()).toBe(false);
  expect(timing.shouldUpdateData(NaN)).toBe(true);
  expect(timing.shouldUpdateData(Date.now() + 60_000)).toBe(true);
});

test('a reminder comes back at the same clock time of the next day, also when clocks change', () => {
  const lastShown = new Date(2025, 2, 8, 20).getTime();
  setNow(2025, 2, 9, 19);
  expect(timing.canShowRoboAlert(lastShown)).toBe(false);
  setNow(2025, 2, 9, 20);
  expect(timing.canShowRoboAlert(lastShown)).toBe(true);
});

test.each([
  [{ date1: 49 * 3_600_000, date2: 1, difference: 48 }, false],
  [{ date1: 50 * 3_600_000, date2: 1, difference: 48 }, true],
  [{ date1: 3 * 86_400_000 + 1, date2: 1, difference: 2, unit: 'days' as const }, true],
  [{ date1: 1, date2: undefined, difference: 48 }, true],
])('dates %o lie further apart than asked: %s', (dates, further) => {
  expect(timing.checkDateDifferences(dates)).toBe(further);
});

test('a birthday counts in every year', () => {
  setNow(2026, 4, 17, 12);
  expect(timing.checkUserBirthdayToday('1980-05-17')).toBe(true);
  expect(timing.checkUserBirthdayToday('1980-05-18')).toBe(false);
  expect(timing.checkUserBirthdayToday('')).toBe(false);
  expect(timing.checkUserBirthdayToday('unknown')).toBe(false);
});
