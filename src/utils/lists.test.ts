import { expect, test } from 'vitest';

import { mergeArrays } from './lists';

test.each([
  [0, ['x', 'y', 'a', 'b']],
  [1, ['a', 'x', 'y', 'b']],
  [2, ['a', 'b']],
  [-1, ['a', 'b']],
])('inserts at position %i', (position, result) => {
  expect(mergeArrays(['a', 'b'], ['x', 'y'], position)).toEqual(result);
});
