import { expect, test } from 'vitest';

import { getDataFromCompareValue, mergeArrays } from './lists';

test('the last match gives its field', () => {
  const flows = [
    { label: 'All', value: '0' },
    { label: 'Old', value: '1' },
    { label: 'InFlow', value: '1' },
  ];
  expect(getDataFromCompareValue(flows, '1', 'value', 'label')).toBe('InFlow');
  expect(getDataFromCompareValue(flows, 1, 'value', 'label')).toBe('');
});

test.each([
  [0, ['x', 'y', 'a', 'b']],
  [1, ['a', 'x', 'y', 'b']],
  [2, ['a', 'b']],
  [-1, ['a', 'b']],
])('inserts at position %i', (position, result) => {
  expect(mergeArrays(['a', 'b'], ['x', 'y'], position)).toEqual(result);
});
