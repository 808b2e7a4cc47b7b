/*
 * Checks how the family report and the member list are read, stored and shown again, and when a
 * stored report must be fetched anew. Replies are set with `answerWith`, and clearing the query
 * client plays the part of a restart, since only the storage is left to read from. Query cache and
 * storage are both emptied before each test, so no test sees what another one kept.
 */
import { beforeEach, expect, it } from 'vitest';

import { queryClient } from '@/api/queries';
import { checkForNews, refresh, showStored } from '@/session/investorRecord';
import { answerWith } from '@/testing/platform';
import { emptyStorage, saveForTests, stored } from '@/testing/storage';

import { familyMembers } from './members';
import { memberIn, mfReport } from './mfReport';

beforeEach(async () => {
  queryClient.clear();
  await emptyStorage();
});

it('keeps the totals and the members under names of their own', async () => {
  answerWith(() => ({ data: { status: true, Family: { Valuation: '5.00' }, Client: [{ ID: 1, Name: 'Ira' }] } }));
  await refresh(mfReport());
  const { familyData, familyMembers } = await stored();
  expect(JSON.parse(familyData!)).toMatchObject({ Valuation: '5.00' });
  // The report turns the id 1 into the text '1', unlike the plain member list in the next test,
  // which keeps the number.
  expect(JSON.parse(familyMembers!)).toMatchObject([{ ID: '1', Name: 'Ira' }]);

  queryClient.clear();
  const kept = await showStored(mfReport());
  expect(memberIn(kept?.answer, '1')?.Name).toBe('Ira');
});

it('a member’s id stays the number that it came as, over a restart as well', async () => {
  answerWith(() => ({ data: { status: true, data: [{ ID: 1, Name: 'Ira' }] } }));
  await refresh(familyMembers());
  queryClient.clear();
  expect((await showStored(familyMembers()))?.answer).toEqual([{ ID: 1, Name: 'Ira' }]);
});

// An empty list is a valid answer, a family without members. A list in which no entry has an id
// gives undefined instead, so it is not mistaken for an empty family.
it('who has no id cannot be asked about, and a list of such members is no family without any', () => {
  const read = (...data: object[]) => familyMembers().question.read({ status: true, data });
  expect(read({ Name: 'Ira' }, { ID: 2, Name: 'Dev' })).toEqual([{ ID: 2, Name: 'Dev' }]);
  expect(read({ Name: 'Ira' })).toBeUndefined();
  expect(read()).toEqual([]);
});

/**
 * Every figure is filled with '0', which makes a whole report; each case below then takes one
 * thing away.
 */
const amounts = Object.fromEntries(
  ['Investment', 'Valuation', 'GainLoss', 'TotalGainLoss', 'TodayGainLoss', 'TotalTodayGainLoss']
    .concat(['TodayGainLossText', 'AbsReturn', 'AbsRtn', 'Cagr'])
    .map((name) => [name, '0']),
);
const family = { ...amounts, PortfolioAssetAllocationFamily: [] };
/**
 * `pan` is null here, yet the first case below still counts as whole, so a missing PAN does not
 * cause a new fetch.
 */
const ira = { ...amounts, ID: 1, Name: 'Ira', pan: null };

it.each([
  ['that is whole rests', family, [ira], false],
  ['without a value is fetched anew', { ...family, Valuation: null }, [ira], true],
  ['without one of its members is fetched anew', family, [ira, null], true],
  ['without a member’s value is fetched anew', family, [{ ...ira, Valuation: null }], true],
])('where nothing is new at the next start, a report %s', async (_, Family, Client, isFetchedAnew) => {
  answerWith(() => ({ data: { status: true, Family, Client } }));
  await refresh(mfReport());
  await stored();
  queryClient.clear();
  // This reply brings nothing new, so a result of true can only come from a gap in the report that
  // was kept.
  answerWith(() => ({ data: { status: 0 } }));
  expect(await checkForNews(mfReport())).toBe(isFetchedAnew);
});

// Totals and members are stored apart but count only together: one absent, empty or broken entry
// makes the whole copy unusable.
it.each([
  ['without its members', { familyData: '{"Valuation":"5.00"}' }],
  ['with none', { familyData: '{"Valuation":"5.00"}', familyMembers: '[]' }],
  ['that cannot be read', { familyData: '{"Valuation":', familyMembers: '[{"ID":"1"}]' }],
])('a copy %s is no copy', async (_, entries) => {
  await saveForTests(entries);
  expect(await showStored(mfReport())).toBeUndefined();
});

it('former members do not outlive an answer without any', async () => {
  await saveForTests({ familyData: '{}', familyMembers: '[{"ID":"1"}]' });
  answerWith(() => ({ data: { status: 1, Family: {}, Client: null } }));
  await refresh(mfReport());
  // A null `Client` is written as an empty list over the old entry; skipping the write would leave
  // member 1 in the storage.
  expect((await stored()).familyMembers).toBe('[]');
});
