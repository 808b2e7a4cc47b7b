/*
 * Checks with real files that a firm's own parts stay out of other builds but remain in its own.
 */
import { existsSync } from 'node:fs';

import { expect, test } from 'vitest';

import { isLeftOut } from './ownParts.cjs';

test.each([
  ['src/screens/splash/clients/ombra.tsx', 'OMBRA'],
  ['src/assets/images/splash/ombra/logo.svg', 'OMBRA'],
  ['src/screens/splash/clients/corvel.tsx', '32860'],
  ['src/assets/images/splash/30526/logo.svg', '30526'],
  ['src/screens/catalogue/index.tsx', undefined],
])('%s is part of no other firm’s release', (file, owner) => {
  // The rule looks at the path alone, so a row would still pass after its file had moved.
  expect(existsSync(file)).toBe(true);
  expect(isLeftOut(`${process.cwd()}/${file}`, {})).toBe(true);
  if (owner) expect(isLeftOut(`${process.cwd()}/${file}`, { client: owner })).toBe(false);
});
