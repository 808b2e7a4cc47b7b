import { expect, test } from 'vitest';

import { generateDarkHexColor, generateRandomColor } from './colours';

test('random colours are written as the look reads them', () => {
  expect(generateRandomColor()).toMatch(/^rgb\(\d+,\d+,\d+\)$/);
  expect(generateRandomColor(0.3)).toMatch(/^rgba\(\d+,\d+,\d+,0\.3\)$/);
  expect(generateDarkHexColor()).toMatch(/^#[\da-f]([0-7])\1$/);
});
