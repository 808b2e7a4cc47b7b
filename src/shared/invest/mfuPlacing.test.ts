import { expect, test } from 'vitest';

import { checkCheckoutErrors, mfuReply } from './mfuPlacing';

const errors = (map: Record<string, unknown>) => ({
  schemeDetailMap: Object.fromEntries(
    Object.entries(map).map(([key, errorMsg]) => [key, { schemeRespDetail: { errorMsg } }]),
  ),
});

test.each([
  [errors({ b: 'second', 2: 'first' }), 'first'],
  [errors({ 1: '', 2: 'second' }), ''],
  [errors({ 1: ['KYC', 7] }), '["KYC",7]'],
  [errors({}), ''],
  [{ schemeDetailMap: { 1: null } }, ''],
  [null, ''],
])('%j says "%s"', (data, text) => expect(checkCheckoutErrors(data)).toBe(text));

test.each([
  [{ status: 0, msg: 'Failed', data: errors({ 1: 'The folio is locked.' }) }, 'The folio is locked.'],
  [{ status: 0, msg: 'Failed', data: errors({ 1: '' }) }, 'Failed'],
  [{ status: '1', data: null }, 'Transaction failed please try after some time.'],
])('a refusal always has a reason: %j', (reply, reason) => {
  expect(mfuReply.read(reply)).toBeUndefined();
  expect(mfuReply.reason?.(reply)).toBe(reason);
});
