import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { RequestFailure, ask, queryClient } from '@/api/queries';
import { answerWith } from '@/testing/platform';
import { emptyStorage, saveForTests, stored } from '@/testing/storage';

import { isDue, hasNews, keptAs, refresh, threeMoreTries, type InvestorRecord } from './investorRecord';
import { logoutActions } from './loginActions';
import { setArnID, setClientID } from './sessionStore';

interface Report {
  value: number;
  date?: string;
}

const report: InvestorRecord<Report> = {
  ...keptAs('dashboardData'),
  load: async () => (await ask({ url: 'https://platform.example/report' })).data.data,
};

const shown = () => queryClient.getQueriesData({}).map(([, data]) => data);

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  queryClient.clear();
  await emptyStorage();
  setArnID('1042');
  setClientID('310401');
});
afterEach(() => void vi.useRealTimers());

test('a stored copy is old until the platform stands by it, and then rests for half an hour', async () => {
  await saveForTests({ dashboardData: '{"value":1,"date":"Thu Dec 17 2026 16:12:03 GMT+0530"}' });
  const answers = [{ status: 500 }, { data: { status: 0 } }, { data: { status: 1 } }];
  answerWith(() => answers.shift()!);

  expect(await hasNews(report)).toBe(false);
  expect(isDue(report)).toBe(true);
  expect(await hasNews(report)).toBe(false);
  expect(isDue(report)).toBe(false);

  vi.setSystemTime(Date.now() + 30 * 60_000 + 1);
  expect(isDue(report)).toBe(true);
  expect(await hasNews(report)).toBe(true);
});

test.each([
  ['that cannot be read', '{"value":'],
  ['of unknown age', '{"value":1}'],
])('a copy %s is no answer: the record is fetched and stored anew', async (_, dashboardData) => {
  await saveForTests({ dashboardData });
  answerWith(() => ({ data: { data: { value: 2 } } }));
  expect(await hasNews(report)).toBe(true);
  await refresh(report);
  expect(await stored()).toEqual({ dashboardData: '{"value":2}' });
});

test('after the sign-out nothing more is shown or stored', async () => {
  await saveForTests({ dashboardData: '{"value":1}' });
  let answer: (() => void) | undefined;
  answerWith(() => new Promise((resolve) => (answer = () => resolve({ data: { data: { value: 2 } } }))));
  const asking = refresh(report);
  await vi.waitFor(() => expect(answer).toBeDefined());
  const reading = hasNews(report);
  logoutActions();
  answer?.();
  await asking;
  expect(await reading).toBe(false);
  expect(shown()).toEqual([]);
  expect(await stored()).toEqual({});
});

test('three lost requests are repeated, whatever succeeds between them; the fourth is told', () => {
  const { retry } = threeMoreTries();
  const lost = new RequestFailure('Network Error');
  expect([1, 2, 3, 4, 5].map(() => retry(0, lost))).toEqual([true, true, true, false, true]);
  expect(retry(0, new Error('refused'))).toBe(false);
});
