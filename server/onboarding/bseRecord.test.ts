/*
 * Checks ageAt around the eighteenth birthday, above all for leap days, and for a day that does
 * not exist.
 */
import { afterEach, expect, test, vi } from 'vitest';

import { ageAt } from './bseRecord';

afterEach(() => void vi.useRealTimers());

test.each([
  ['2028-02-29', '01/03/2010', 'adult'],
  ['2028-02-29', '02/03/2010', 'minor'],
  ['2026-02-28', '29/02/2008', 'minor'],
  ['2026-03-01', '29/02/2008', 'adult'],
  ['2026-03-01', '30/02/2000', undefined],
])('on %s whoever was born on %s is of age: %s', (today, born, age) => {
  // A time without a zone is local, so noon keeps the day the same wherever the test runs.
  vi.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
  expect(ageAt(born)).toBe(age);
});
