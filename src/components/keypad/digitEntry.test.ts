import { expect, test } from 'vitest';

import { entriesOf, presentEntry, withDigit, withoutLastDigit, type EntrySize } from './digitEntry';

const type = (keys: string, size: EntrySize) =>
  [...keys].reduce((typed, key) => (key === '<' ? withoutLastDigit(typed, size) : withDigit(typed, key, size)), '');

const oneTimePassword = { places: 6 };
const newPin: EntrySize = { places: 4, times: 2 };

test.each([
  ['a digit too many is ignored', oneTimePassword, '1234567', '123456'],
  ['deleting from nothing does nothing', oneTimePassword, '<<12', '12'],
  ['a confirmation starts empty', newPin, '1234', ''],
  ['a full confirmation takes no more', newPin, '123456789', '5678'],
  ['deleting from an empty confirmation reopens the first entry', newPin, '1234<', '123'],
  ['the next digit then goes into the first entry', newPin, '1234<9', ''],
  ['deleting a confirmation to its beginning starts anew', newPin, '12345<678', '678'],
])('%s', (_, size, keys, shown) => {
  expect(presentEntry(type(keys, size), size)).toBe(shown);
});

test('the two entries of a new PIN can be compared', () => {
  expect(entriesOf(type('1234<91239', newPin), 4)).toEqual(['1239', '1239']);
});
