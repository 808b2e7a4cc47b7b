import { expect, test } from 'vitest';

import { inkOn, textOn } from './contrast';

test.each([
  ['#0455a1', '#FFFFFF'],
  ['#a65929', '#FFFFFF'],
  ['#767676', '#FFFFFF'],
  ['#777777', '#000000'],
  ['#ffc107', '#000000'],
])('text on %s is %s', (background, text) => expect(textOn(background)).toBe(text));

test.each([
  ['#FFFFFF', '#0455a1', '#0455a1'],
  ['#FFFFFF', '#709f10', '#5a7f0d'],
  ['#243A54', '#DA332A', '#eb8f8a'],
  ['#ffe082', '#FFFFFF', '#000000'],
])('on %s %s is written in %s', (ground, colour, ink) => expect(inkOn(ground, colour)).toBe(ink));
