import { expect, test } from 'vitest';

import { announcementLink, fittedSize, isForUs } from './notices';

test.each([
  [{ appType: ['all'] }, true],
  [{ appType: ['common', 'robo'] }, true],
  [{ appType: ['personalize'] }, false],
  [{}, false],
  [{ appType: ['all'], excludedArns: [2077, 1042] }, false],
  [{ appType: ['all'], excludedArns: ['1042'] }, true],
])('the announcement %j is for this robo app: %s', (announcement, isShown) => {
  expect(isForUs(announcement, 1042, 'robo')).toBe(isShown);
});

test.each([
  ['learn.example.com/sip', 'https://learn.example.com/sip'],
  ['https://learn.example.com', 'https://learn.example.com'],
  ['http://learn.example.com', 'http://learn.example.com'],
])('%s opens %s', (url, opened) => {
  expect(announcementLink(url)).toBe(opened);
});

test('a whole picture fills its frame in one direction', () => {
  const frame = { width: 360, height: 200 };
  expect(fittedSize({ width: 1440, height: 400 }, frame)).toEqual({ width: 360, height: 100 });
  expect(fittedSize({ width: 100, height: 400 }, frame)).toEqual({ width: 50, height: 200 });
});
