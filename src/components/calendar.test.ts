import { expect, test } from 'vitest';

import { daysOfMonth, hasAllowedDay, isAllowed, nearestAllowed } from './calendar';

const bounds = { minimumDate: '2026-02-10', maximumDate: '2026-04-20' } as const;

test('the bounds can be picked themselves', () => {
  expect(isAllowed('2026-02-10', bounds)).toBe(true);
  expect(isAllowed('2026-04-20', bounds)).toBe(true);
  expect(isAllowed('2026-02-09', bounds)).toBe(false);
  expect(isAllowed('2026-04-21', bounds)).toBe(false);
});

test('a day outside moves to the nearer bound', () => {
  expect(nearestAllowed('2027-01-01', bounds)).toBe(bounds.maximumDate);
  expect(nearestAllowed('2025-01-01', bounds)).toBe(bounds.minimumDate);
});

test('a month can be turned to when one of its days can be picked', () => {
  expect([1, 2, 4, 5].map((month) => hasAllowedDay(2026, month, bounds))).toEqual([false, true, true, false]);
});

test('weeks begin on Sunday', () => {
  const days = daysOfMonth(2026, 4);
  expect(days.findIndex(Boolean)).toBe(3);
  expect(days.at(-1)).toBe('2026-04-30');
});
