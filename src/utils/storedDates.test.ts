import { expect, test } from 'vitest';

import { dayText, fullDateText, lastLoginTimeText, shortDateTimeText } from './storedDates';

const afternoon = new Date(2026, 11, 17, 16, 12, 3);

test('dates are stored in the forms that the platform and later runs read', () => {
  expect(fullDateText(afternoon)).toMatch(/^Thu Dec 17 2026 16:12:03 GMT[+-]\d{4}$/);
  expect(new Date(fullDateText(afternoon))).toEqual(afternoon);
  expect(dayText(afternoon)).toBe('Thu Dec 17 2026');
  expect(lastLoginTimeText(afternoon)).toBe('Thu Dec 17 2026 16:12');
});

test.each([
  [afternoon, '12/17/2026, 4:12:03 PM'],
  [new Date(2026, 0, 2, 0, 5, 9), '1/2/2026, 12:05:09 AM'],
])('the short form has a 12-hour clock', (date, text) => {
  expect(shortDateTimeText(date)).toBe(text);
});
