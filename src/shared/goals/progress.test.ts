/*
 * Pins goalProgress at its edges: a percentage that is missing, zero, fractional, above 100 or
 * below zero.
 */
import { expect, it } from 'vitest';

import { goalProgress } from './progress';

it.each([
  [undefined, 0, 0],
  [0, 0, 0],
  [45.5, 45.5, 54.5],
  [120, 120, 0],
  [-5, 0, 0],
])('a goal of %s per cent has a bar of %i to %i', (achievedPercent, percent, remaining) => {
  expect(goalProgress(achievedPercent)).toEqual({ percent, remaining });
});
