import { expect, test } from 'vitest';

import { textOn } from './contrast';

test.each([
  ['#0455a1', '#FFFFFF'],
  ['#a65929', '#FFFFFF'],
  ['#767676', '#FFFFFF'],
  ['#777777', '#000000'],
  ['#ffc107', '#000000'],
])('text on %s is %s', (background, text) => expect(textOn(background)).toBe(text));
