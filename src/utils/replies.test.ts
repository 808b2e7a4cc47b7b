import { expect, test } from 'vitest';

import { handleValidation } from './replies';

test.each([
  [
    { msg: 'Refused', data: { pan: 'PAN is wrong', ifsc: ['too short', 'unknown'] } },
    'Something went wrong..PAN is wrong\ntoo short,unknown\n',
  ],
  [{ msg: 'Refused' }, 'Refused'],
  [undefined, 'Something went wrong..'],
])('the faults of %o', (reply, text) => {
  expect(handleValidation(reply)).toBe(text);
});
