/*
 * Checks that `layoutFor` takes only exact names, case included, and that Ombra's client goes
 * before any name.
 */
import { expect, test } from 'vitest';

import { layoutFor } from './looks';

// The client is null, as undefined would bring in the build's own.
test.each([
  ['dashboard3', null, 'dashboard3'],
  ['Dashboard3', null, 'dashboard'],
  ['dashboard6', null, 'dashboard'],
  ['', null, 'dashboard'],
  ['dashboard3', 'OMBRA', 'ombra'],
  ['dashboard3', '5813', 'dashboard3'],
] as const)('a distributor’s "%s" in the build of client %s shows the layout %s', (dashboardScreen, client, name) => {
  expect(layoutFor({ dashboardScreen }, client)).toBe(name);
});
