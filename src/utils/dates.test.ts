import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import * as dates from './dates';

const now = new Date(2024, 0, 5, 14, 3, 9);

beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => void vi.useRealTimers());

test.each([
  [dates.getFormattedDate, 'Jan 05, 2024'],
  [dates.getNSEFormattedDate, '05-Jan-2024'],
  [dates.getBSEV2DateFormat, '05-Jan-2024'],
  [dates.getFormattedDateForKYC, '05/01/2024'],
  [dates.getDateForPAndLRequest, '2024-01-05'],
  [dates.getDateAndTime, 'Jan 05, 2024 14:03:09'],
])('%o writes %s for now and "-" for no date', (write, text) => {
  expect(write()).toBe(text);
  expect(write(null)).toBe('-');
  expect(write('')).toBe('-');
  expect(write(new Date(NaN))).toBe('-');
});

test('a fallback stands for a missing date', () => {
  expect(dates.getFormattedDate(null, 'Until stopped')).toBe('Until stopped');
  expect(dates.getNSEFormattedDate('', 'None')).toBe('None');
});

describe('texts to dates', () => {
  test.each([
    [dates.getDateObjectFromString, '05/01/1990', new Date(1990, 0, 5)],
    [dates.getDateObjectFromString, '31/02/2000', new Date(2000, 2, 2)],
    [dates.getNSEDateObjectFromString, '05-Jan-2024', new Date('2024-01-05T00:00:00Z')],
    [dates.getNSEDateObjectFromString, '05-jan-2024', new Date(NaN)],
    [dates.getDateObjectForBSEV2FromString, '05-Jan-1990', new Date(1990, 0, 5)],
    [dates.getDateObjectForBSEV2FromString, '05/JAN/1990', new Date(1990, 0, 5)],
    [dates.calendarDay, '1990-01-05T00:00:00.000Z', new Date(1990, 0, 5)],
    [dates.calendarDay, '05/01/1990', undefined],
    [dates.getDateForMonthNameString, '31-dec-2025', new Date(2025, 11, 31)],
    [dates.getDateForMonthNameString, '', '-'],
    [dates.getDateForMonthNameString, 'until cancelled', now],
    [dates.getDateForMonthNameString, '31-Xyz-2025', now],
    [dates.getDateObjectFromString, '', now],
    [dates.getNSEDateObjectFromString, '', now],
  ])('%o reads "%s"', (read, text, date) => {
    expect(read(text)).toEqual(date);
  });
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
  '05-01-2024',
  '5/1/2024',
  '05-Jan-2024',
  'Jan 05, 2024',
  'Fri Jan 05 2024',
  '2024-01-05 00:00:00',
])('%s is a day, wherever the phone is', (text) => expect(dates.dayOf(text)).toEqual(new Date(2024, 0, 5)));

test.each(['', '-', '31-02-2024', '08/14/2024', '05-Foo-2024', 'soon'])('%j is no day', (text) =>
  expect(dates.dayOf(text)).toBeUndefined(),
);
