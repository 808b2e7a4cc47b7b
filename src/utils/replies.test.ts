import { expect, test } from 'vitest';

import { handleValidation, showApiMessages } from './replies';

test.each([
  [{ message: 'second', msg: 'first' }, 'first'],
  [{ message: 'second', msg: '' }, ''],
  [{ messages: ['a', 'b'] }, '["a","b"]'],
  [{ msg: null }, 'null'],
  [{ status: 0 }, undefined],
])('%o says %s', (reply, text) => {
  expect(showApiMessages(reply)).toBe(text);
});

test('a missing reply is a failure like any other', () => {
  expect(() => showApiMessages(undefined as never)).toThrow();
});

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
