/*
 * Checks holdingModeFault against the built-in sets, then against sets fetched from a mocked
 * platform, and counts how often the platform is asked.
 */
import { expect, test, vi } from 'vitest';

import { answerWith } from '@/testing/platform';

import { fetchBSEMOHMaster, holdingModeFault } from './holdingModes';

// Matching is exact: "si" and "toString" are in no set and so pass, while an empty nature fails
// against the known code "S".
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

test('the platform’s sets hold over the built-in ones, and are asked for until all three have come', async () => {
  const [single, joint, survivor] = [{ ONE: true, SI: true }, { TWO: true }, { A: 1 }];
  // The first reply sends the joint set empty and leaves out the survivor one, so "JO" is still
  // judged by the built-in set. The second completes them, and the third fetch sends nothing.
  const answers = [
    { singleHoldingNature: single, jointHoldingNature: {} },
    { singleHoldingNature: single, jointHoldingNature: joint, anyoneSurvivorHoldingNature: survivor },
  ];
  const platform = vi.fn(() => ({ data: { status: 1, data: answers.shift() } }));
  answerWith(platform);
  await fetchBSEMOHMaster();
  expect([holdingModeFault('SI', 'ONE'), holdingModeFault('JO', 'joint')]).toEqual([undefined, undefined]);
  await fetchBSEMOHMaster();
  await fetchBSEMOHMaster();
  expect(holdingModeFault('TWO', 'A')).toBeDefined();
  expect(platform).toHaveBeenCalledTimes(2);
});
