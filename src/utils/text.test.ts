import { expect, test } from 'vitest';

import { arrangeName, capitalize, getFieldName, seperateDataWithSeprators } from './text';

test.each([
  ['RAVI  kumar rao', 'Ravi  Kumar Rao'],
  ['', ''],
  [42, ''],
])('capitalize "%s"', (text, result) => {
  expect(capitalize(text)).toBe(result);
});

test('a key becomes a title', () => {
  expect(getFieldName('first_name_asPerPAN')).toBe('First Name AsPerPAN');
});

test.each([
  [' Asha  Devi Rao ', 'Asha', 'Devi Rao'],
  ['Asha', 'Asha', ''],
  [undefined, '', ''],
])('the name "%s" is first "%s", last "%s"', (fullName, firstName, lastName) => {
  expect(arrangeName(fullName)).toEqual({ firstName, middleName: '', lastName });
});

test.each([
  ['a@x.in/b@x.in , c@x.in', ['a@x.in/b@x.in', 'c@x.in']],
  ['022 1 | 022 2', ['022 1', '022 2']],
  ['alone', ['alone']],
  ['', []],
  [null, []],
])('"%s" holds %o', (text, pieces) => {
  expect(seperateDataWithSeprators(text)).toEqual(pieces);
});
