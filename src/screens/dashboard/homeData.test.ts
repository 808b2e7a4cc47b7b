/*
 * Pins down how toDashboardData reads a reply: which values of showTodaysGain hide the day's
 * change, and what comes out when whole parts are absent.
 */
import { expect, test } from 'vitest';

import { toDashboardData } from './homeData';

test.each([
  ['1', false],
  [1, true],
  ['0', true],
  [undefined, true],
])('showTodaysGain %j shows the day’s change: %s', (showTodaysGain, isShown) => {
  // The nested flag is the opposite of the expected one, so the case passes only if the outer flag
  // decides.
  const { familyMFReport } = toDashboardData({ showTodaysGain, FamilyMFReport: { showTodaysGain: !isShown } });
  expect(familyMFReport.showTodaysGain).toBe(isShown);
});

test('a reply may lack shares and goals; members go by their first name', () => {
  expect(toDashboardData({ FamilyMFReport: { XIRR: '12%' }, MyGoalsData: {} })).toMatchObject({
    familyMFReport: { XIRR: '12%' },
    familyMemberAllocation: [],
    myGoals: [],
  });
  const pairs = [
    ['Sunita Nadkarni', 12.5],
    ['Shalini', 0],
  ];
  expect(
    toDashboardData({ FamilyMemberAllocationData: { FamilyMemberAllocation: pairs } }).familyMemberAllocation,
  ).toEqual([
    { name: 'Sunita', y: 12.5 },
    { name: 'Shalini', y: 0 },
  ]);
});
