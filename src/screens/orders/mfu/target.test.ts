import { expect, test } from 'vitest';

import { mfuHoldingOf, mfuSchemeOf } from '@/shared/invest/mfuSchemes';

import { waysInto } from './target';

test.each([
  ['YY', 'YY', ['switch', 'stp'], undefined],
  ['NY', 'YY', ['stp'], undefined],
  ['YY', 'YN', ['switch'], 'STP is not allowed in this scheme'],
  ['YY', 'NN', undefined, 'Switch and STP is not allowed in this scheme'],
  ['YN', 'NY', undefined, 'Cannot invest in this scheme'],
])('out of a holding with %s into a scheme with %s money moves by %j', (out, into, ways, notice) => {
  const holding = mfuHoldingOf({ switch_out_allowed: out[0], stp_out_allowed: out[1] });
  const target = mfuSchemeOf({ Switch_In_Allowed: into[0], stp_in_allowed: into[1] });
  expect(waysInto(holding, target)).toEqual({ ways, notice });
});
