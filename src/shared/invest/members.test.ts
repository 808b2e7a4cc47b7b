/*
 * Runs pairs of a mode code and a holding's nature through holdingModeFault, expecting either
 * undefined or a fault whose alert quotes the code.
 */
import { expect, test } from 'vitest';

import { holdingModeFault } from './members';

test.each([
  ['SI', 'Single', true],
  ['SI', 'JO', false],
  ['S', '', false],
  ['JO', 'joint', true],
  ['AS', 'SI', false],
  ['si', 'JO', true],
  ['toString', 'JO', true],
])('a code of mode %j for a holding of nature %j: %s', (moh, holdingNature, isSound) => {
  const fault = holdingModeFault(moh, holdingNature);
  expect(fault === undefined).toBe(isSound);
  if (!isSound) expect(fault).toMatchObject({ alert: expect.stringContaining(`created with "${moh}" Mode`) });
});
