import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { mfuSIPEndDate, mfuSIPStartDate, removeSeparator } from './mfuOrders';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ['1, 5, 10', ['1', '5', '10']],
  ['1-5/10', ['1-5', '10']],
  ['5', ['5']],
  ['1,5,', ['1', '5', '']],
  ['   ', []],
  [undefined, []],
])('the days in "%s"', (text, days) => {
  expect(removeSeparator(text)).toEqual(days);
});

type Day = [number, number, number];

test.each<[string, Day, Day]>([
  ['20', [2025, 2, 10], [2025, 3, 20]],
  ['5', [2025, 0, 28], [2025, 1, 5]],
  ['4', [2025, 0, 28], [2025, 2, 4]],
  ['2', [2025, 11, 27], [2026, 1, 2]],
  ['29', [2024, 0, 20], [2024, 1, 29]],
  ['29', [2025, 0, 20], [2025, 3, 29]],
  ['30', [2025, 0, 28], [2025, 3, 30]],
  ['31', [2025, 0, 31], [2025, 7, 31]],
  ['31', [2025, 3, 25], [2025, 4, 31]],
])('instalments on day %s, ordered on %o, start on %o', (sysDate, today, start) => {
  vi.setSystemTime(new Date(...today, 10));
  expect(mfuSIPStartDate({ sysFreqOpt: 'S', sysDate })).toEqual(new Date(...start, 10));
});

test.each([
  ['A', ''],
  ['S', ''],
  ['S', '0'],
  ['S', '32'],
  [undefined, undefined],
])('with option %s and day "%s" instalments start in 8 days', (sysFreqOpt, sysDate) => {
  vi.setSystemTime(new Date(2025, 2, 1, 10));
  expect(mfuSIPStartDate({ sysFreqOpt, sysDate })).toEqual(new Date(2025, 2, 9, 10));
});

test('every day of the month is found, more than a week ahead, whatever today is', () => {
  for (let offset = 0; offset < 366; offset++) {
    const today = new Date(2023, 2, 1 + offset, 10);
    vi.setSystemTime(today);
    for (const day of [1, 28, 29, 30, 31]) {
      const start = mfuSIPStartDate({ sysFreqOpt: 'S', sysDate: String(day) });
      if (start.getDate() !== day || start < new Date(2023, 2, 1 + offset + 8, 10)) expect.fail(`${today}, ${day}`);
    }
  }
});

test.each<[string | undefined, string | number, Day, Day]>([
  ['Daily', '10', [2025, 3, 25], [2025, 4, 5]],
  ['Weekly', 2, [2025, 3, 20], [2025, 4, 4]],
  ['Monthly', 12, [2025, 3, 20], [2026, 3, 20]],
  ['Monthly', 1, [2025, 0, 31], [2025, 1, 28]],
  ['Quarterly', 4, [2025, 0, 31], [2026, 0, 31]],
  ['Yearly', 4, [2025, 0, 31], [2025, 0, 31]],
  ['Monthly', '', [2025, 0, 31], [2025, 0, 31]],
])('%s, %s instalments from %o end on %o', (frequency, installment, start, end) => {
  const startDate = new Date(...start);
  expect(mfuSIPEndDate({ frequency, installment, startDate })).toEqual(new Date(...end));
  expect(startDate).toEqual(new Date(...start));
});
