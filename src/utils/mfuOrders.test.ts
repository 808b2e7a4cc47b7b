import { expect, test } from 'vitest';

import { addDays, dateOf, type Day } from './dates';
import { mfuSIPEndDate, mfuSIPStartDate, removeSeparator } from './mfuOrders';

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

test.each<[string, Day, Day]>([
  ['20', '2025-03-10', '2025-04-20'],
  ['5', '2025-01-28', '2025-02-05'],
  ['4', '2025-01-28', '2025-03-04'],
  ['2', '2025-12-27', '2026-02-02'],
  ['29', '2024-01-20', '2024-02-29'],
  ['29', '2025-01-20', '2025-04-29'],
  ['30', '2025-01-28', '2025-04-30'],
  ['31', '2025-01-31', '2025-08-31'],
  ['31', '2025-04-25', '2025-05-31'],
])('instalments on day %s, ordered on %s, start on %s', (sysDate, ordered, start) =>
  expect(mfuSIPStartDate({ sysFreqOpt: 'S', sysDate, ordered })).toBe(start),
);

test.each([
  ['A', ''],
  ['S', ''],
  ['S', '0'],
  ['S', '32'],
])('with option %s and day "%s" instalments start in 8 days', (sysFreqOpt, sysDate) =>
  expect(mfuSIPStartDate({ sysFreqOpt, sysDate, ordered: '2025-03-01' })).toBe('2025-03-09'),
);

test('every day of the month is found, more than a week ahead, whatever today is', () => {
  for (let offset = 0; offset < 366; offset++) {
    const ordered = addDays('2023-03-01', offset);
    for (const day of [1, 28, 29, 30, 31]) {
      const start = mfuSIPStartDate({ sysFreqOpt: 'S', sysDate: String(day), ordered });
      if (dateOf(start) !== day || start < addDays(ordered, 8)) expect.fail(`${ordered}, ${day}`);
    }
  }
});

test.each<[string | undefined, number, Day, Day]>([
  ['Daily', 10, '2025-04-25', '2025-05-05'],
  ['Weekly', 2, '2025-04-20', '2025-05-04'],
  ['Monthly', 12, '2025-04-20', '2026-04-20'],
  ['Monthly', 1, '2025-01-31', '2025-02-28'],
  ['Quarterly', 4, '2025-01-31', '2026-01-31'],
  ['Yearly', 4, '2025-01-31', '2025-01-31'],
])('%s, %s instalments from %s end on %s', (frequency, installment, startDate, end) =>
  expect(mfuSIPEndDate({ frequency, installment, startDate })).toBe(end),
);
