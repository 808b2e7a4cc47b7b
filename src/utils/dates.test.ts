import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import * as dates from './dates';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ['2024-01-05T18:29:59Z', '2024-01-05'],
  ['2024-01-05T18:30:00Z', '2024-01-06'],
])('at %s it is %s in India', (moment, day) => {
  vi.setSystemTime(moment);
  expect(dates.today()).toBe(day);
});

test.each([
  [dates.getFormattedDate, 'Jan 05, 2024'],
  [dates.getNSEFormattedDate, '05-Jan-2024'],
  [dates.getFormattedDateForKYC, '05/01/2024'],
])('%o writes %s, and "-" for no day', (write, text) => {
  expect(write('2024-01-05')).toBe(text);
  expect(write(undefined)).toBe('-');
});

test('a moment is written by the phone’s clock', () => {
  expect(dates.getDateAndTime(new Date(2024, 0, 5, 14, 3, 9))).toBe('Jan 05, 2024 14:03:09');
  expect(dates.getDateAndTime(new Date(NaN))).toBe('-');
});

describe('days are reckoned with', () => {
  test('over the ends of months and years', () => {
    expect(dates.addDays('2024-12-25', 8)).toBe('2025-01-02');
    expect(dates.addDays('2024-03-01', -1)).toBe('2024-02-29');
    expect(dates.addMonths('2024-12-31', 2)).toBe('2025-02-28');
    expect(dates.addMonths('2024-01-31', 12)).toBe('2025-01-31');
    expect(dates.addMonths('2024-01-31', 1e9)).toBe('9999-12-31');
  });

  test.each([
    ['20', '2025-03-17', '2025-03-20'],
    ['17', '2025-03-17', '2025-03-17'],
    ['5', '2025-03-17', '2025-04-05'],
    ['5', '2025-12-17', '2026-01-05'],
    ['31', '2025-04-27', '2025-05-01'],
    ['30', '2024-01-31', '2024-03-01'],
    ['Any', '2024-01-31', undefined],
    ['', '2024-01-31', undefined],
  ] as const)('day %s from %s on is %s', (place, from, day) => expect(dates.nextOn(place, from)).toBe(day));
});

test.each([
  [dates.getFormattedDateForReverseSpecificString, '2024-01-05', 'Jan 05, 2024'],
  [dates.getFormattedDateForReverseSpecificString, '2024-01-05 10:30:00', 'Jan 05, 2024'],
  [dates.getFormattedDateForReverseSpecificString, '', '-'],
  [dates.getFormattedDateForReverseSpecificString, '0000-00-00', '-'],
  [dates.getFormattedDateForReverseSpecificString, 'N/A', 'N/A'],
  [dates.getFormattedDateForReverseSpecificString, '04-11-2031', '04-11-2031'],
  [dates.getFormattedDateForSpecificString, '31-02-2025', 'Mar 03, 2025'],
  [dates.getFormattedDateForSpecificString, '05-01-', '05-01-'],
  [dates.getFormattedDateForSpecificString, null, '-'],
])('%o turns "%s" into "%s"', (rewrite, text, shown) => {
  expect(rewrite(text)).toBe(shown);
});

test('a date text may have another separator', () => {
  expect(dates.getFormattedDateForSpecificString('05/01/2024', '/')).toBe('Jan 05, 2024');
});

test.each([
  '2024-01-05',
  '2024-01-05T00:00:00.000Z',
  '2024-01-05 23:59:59',
  '05-01-2024',
  '5/1/2024',
  '05-Jan-2024',
  '05-JAN-2024',
  'Jan 05, 2024',
  'Fri Jan 05 2024',
])('%s is a day, wherever the phone is', (text) => expect(dates.dayOf(text)).toBe('2024-01-05'));

test.each(['', '-', '00-00-0000', '31-02-2024', '08/14/2024', '05-Foo-2024', 'soon', undefined])(
  '%j is no day',
  (text) => expect(dates.dayOf(text)).toBeUndefined(),
);
