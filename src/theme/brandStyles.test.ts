import { expect, test, vi } from 'vitest';

import { brandStyles } from './brandStyles';
import { colors, updateConfigColors } from './colors';

// A view reads the state as it is when it draws.
vi.mock('@/session/appState', async (load) => {
  const real = await load<typeof import('@/session/appState')>();
  return { ...real, useAppState: (select: (state: object) => unknown) => select(real.appState()) };
});

test('styles are kept until the distributor’s colours arrive', () => {
  const useStyles = brandStyles(() => ({ button: { backgroundColor: colors.appPrimaryColor } }));
  const first = useStyles();
  expect(useStyles()).toBe(first);
  updateConfigColors('#123456');
  expect(useStyles().button.backgroundColor).toBe('#123456');
});
