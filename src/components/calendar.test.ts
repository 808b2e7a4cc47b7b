import { expect, test } from 'vitest';

import { daysOfMonth, hasAllowedDay, inMonth, isAllowed, nearestAllowed } from './calendar';

const day = (text: string) => new Date(`${text}T13:30:00`);
const bounds = { minimumDate: day('2026-02-10'), maximumDate: day('2026-04-20') };

test('bounds count by the day', () => {
  expect(isAllowed(new Date(2026, 1, 10), bounds)).toBe(true);
  expect(isAllowed(new Date(2026, 3, 20, 23, 59), bounds)).toBe(true);
  expect(isAllowed(new Date(2026, 1, 9, 23, 59), bounds)).toBe(false);
  expect(isAllowed(new Date(2026, 3, 21), bounds)).toBe(false);
});

test('a day outside moves to the nearer bound', () => {
  expect(nearestAllowed(day('2027-01-01'), bounds)).toEqual(bounds.maximumDate);
  expect(nearestAllowed(day('2025-01-01'), bounds)).toEqual(bounds.minimumDate);
});

test('a month can be turned to when one of its days can be picked', () => {
  expect([0, 1, 3, 4].map((month) => hasAllowedDay(2026, month, bounds))).toEqual([false, true, true, false]);
});

test('a month that lacks the day shows its last one', () => {
  expect(inMonth(new Date(2024, 0, 31), 2024, 1)).toEqual(new Date(2024, 1, 29));
  expect(inMonth(new Date(2024, 0, 31), 2024, -1)).toEqual(new Date(2023, 11, 31));
});

test('weeks begin on Sunday', () => {
  const days = daysOfMonth(2026, 3);
  expect(days.findIndex(Boolean)).toBe(3);
  expect(days.at(-1)).toEqual(new Date(2026, 3, 30));
});
