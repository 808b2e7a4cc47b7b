/*
 * Checks the merged lists by their totals and by sample rows, so a lost or wrongly split row shows
 * up.
 */
import { expect, test } from 'vitest';

import { defaultBSEV2MasterData as master } from '.';

test('the built-in lists are all there, in their order', () => {
  const lists = Object.entries(master).filter(([, value]) => Array.isArray(value)) as [string, unknown[]][];
  expect(lists).toHaveLength(65);
  const rows = lists.reduce((sum, [, { length }]) => sum + length, 0);
  expect(rows).toBe(901);
  expect(
    master.tax_status
      .filter(({ type }) => type === 'Individual')
      .map(({ code }) => code)
      .join(' '),
  ).toBe('01 02 21 24 26 28 41 42 61 62 70 77 78');
  expect(master.wh_event.find(({ code }) => code === 'done')?.name.split('\n')).toHaveLength(8);
  // A name may contain "<=" because codes cuts a row at its first equals sign.
  expect(master.income_slab[1]).toEqual({ code: '32', name: '> 1 <=5 Lacs' });
});
