/*
 * Checks that a PIN record opens with its own PIN and not with a neighbouring one, and that an
 * unusable record answers false instead of throwing.
 */
import { expect, test } from 'vitest';

import { isPinOf, makePinRecord } from './pinRecord';

test('a record opens with its own PIN alone, and two records of one PIN differ', async () => {
  const [record, other] = [await makePinRecord('4827'), await makePinRecord('4827')];
  expect(await isPinOf(record, '4827')).toBe(true);
  expect(await isPinOf(record, '4828')).toBe(false);
  expect(record).not.toContain('4827');
  expect(JSON.parse(record).hash).not.toBe(JSON.parse(other).hash);
  // Hashing is slow on purpose, and a busy machine makes it slower.
}, 60_000);

// 'null' parses to null, which cannot be destructured, and scrypt refuses an N of 3 because it is
// no power of two; both errors end in the catch of `isPinOf`.
test.each([null, '', 'null', '4827', '{}', '{"N":1024,"salt":"aa"}', '{"N":3,"salt":"aa","hash":"bb"}', '"text"'])(
  'the broken record %j opens with no PIN',
  async (record) => {
    expect(await isPinOf(record, '4827')).toBe(false);
  },
);
