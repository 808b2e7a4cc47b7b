import { expect, test } from 'vitest';

import { changeText } from './indexes';

test.each([
  [-35.5, -0.16, '▼-35.50(-0.16%)'],
  [0, 0, '▲0.00(0%)'],
  [12.5, undefined, '▲12.50'],
  [402.256, 0.47, '▲402.26(0.47%)'],
])('a change of %d is told as %s', (diff_amount, percentage, text) => {
  expect(changeText({ indexName: 'Bharat 50', figure: '26,184.35', diff_amount, percentage })).toBe(text);
});
