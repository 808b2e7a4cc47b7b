import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import { Unanswered, queryClient } from '@/api/queries';
import { keyValueStore } from '@/platform/keyValueStore';
import { answerWith, sentFields } from '@/testing/platform';
import { emptyStorage, saveForTests, stored } from '@/testing/storage';
import { fieldsOf, needed, numberOf } from '@/utils/fields';
import { dayText, fullDateText } from '@/utils/storedDates';

import { threeMoreTries } from './answers';
import { setAppState } from './appState';
import {
  refreshBy,
  checkForNews,
  familyChanged,
  isDataAvailable,
  isDue,
  moneyMayHaveMoved,
  refresh,
  type InvestorRecord,
} from './investorRecord';
import { logoutActions } from './sessionActions';
import { setArnID, setClientID } from './sessionStore';

const valueOf = (data: unknown) => needed(numberOf(fieldsOf(data).value)) ?? 0;

const report: InvestorRecord<number> = {
  question: { url: 'https://platform.example/report', read: ({ data }) => valueOf(data) },
  key: 'dashboardData',
  dateKey: 'lastDasboardUpdatedDate',
  restore: numberOf,
  isFamilyMoney: true,
};

const date = 'Thu Dec 17 2026 16:12:03 GMT+0530';

const shown = () => queryClient.getQueriesData({}).map(([, data]) => data);

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  logoutActions();
  await emptyStorage();
  setArnID('1042');
  setClientID('310401');
});
afterEach(() => void vi.useRealTimers());

test('a stored copy is old until the platform stands by it, and then rests for half an hour', async () => {
  await saveForTests({ dashboardData: '1', lastDasboardUpdatedDate: date });
  const answers = [{ status: 500 }, { data: { status: 0 } }, { data: { status: 1 } }];
  answerWith(() => answers.shift()!);

  expect(await checkForNews(report)).toBe(false);
  expect(isDue(report)).toBe(true);
  expect(await checkForNews(report)).toBe(false);
  expect(isDue(report)).toBe(false);

  vi.setSystemTime(Date.now() + 30 * 60_000 + 1);
  expect(isDue(report)).toBe(true);
  expect(await checkForNews(report)).toBe(true);
});

test.each([
  ['that cannot be read', { dashboardData: '{"value":', lastDasboardUpdatedDate: date }],
  ['of unknown age', { dashboardData: '1' }],
])('a copy %s is no answer: the record is fetched and stored anew', async (_, entries) => {
  await saveForTests(entries);
  answerWith(() => ({ data: { data: { value: 2 } } }));
  expect(await checkForNews(report)).toBe(true);
  await refresh(report);
  expect(await stored()).toEqual({ dashboardData: '2', lastDasboardUpdatedDate: expect.stringMatching(/GMT/) });
});

test('an answer for which the phone has no room does not lend its date to the older copy', async () => {
  const entries = { dashboardData: '1', lastDasboardUpdatedDate: date };
  await saveForTests(entries);
  answerWith(() => ({ data: { data: { value: 2 } } }));
  vi.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('The store is full'));
  await refresh(report);
  expect(shown()).toMatchObject([{ answer: 2 }]);
  expect(await stored()).toEqual(entries);
});

test('an answer with a hole rests like any other, and the next start fetches it anew, though nothing is new', async () => {
  const answers: object[] = [{ data: { value: null } }, { data: { value: 2 } }];
  answerWith(() => ({ data: answers.shift() ?? { status: 0 } }));
  await refresh(report);
  expect(await stored()).toEqual({ dashboardData: '0', lastDasboardUpdatedDate: '' });
  expect(isDue(report)).toBe(false);
  queryClient.clear();
  await refreshBy(report, 'askFirst');
  expect(await stored()).toMatchObject({ dashboardData: '2' });
  expect(await checkForNews(report)).toBe(false);
});

/** What the app holds in memory when it starts. */
const nothingKnown = { moneyMovedAt: 0, moneyChangedAt: 0 };

const minute = 60_000;
const pass = (time: number) => vi.setSystemTime(Date.now() + time);

/** A platform without news. Gives what it is asked from now on. */
function watchPlatform(onAsked = () => {}) {
  const asked: string[] = [];
  answerWith(({ url }) => {
    const isReport = url === report.question.url;
    asked.push(isReport ? 'report' : 'news');
    onAsked();
    return { data: isReport ? { data: { value: asked.length } } : { status: 0 } };
  });
  return asked;
}

/** The report is seen once more between the order and its payment. */
async function lookAndPay() {
  void familyChanged();
  await refresh(report);
  pass(minute);
  moneyMayHaveMoved();
}

describe.each(['in the same run', 'at the next start'])('%s', (when) => {
  test.each([
    ['half an hour later', () => pass(31 * minute), ['news']],
    ['after an order', () => void familyChanged(), ['report']],
    ['back from where an order is paid', lookAndPay, ['report']],
    ['once a clock that was a month ahead is put right', () => pass(-30 * 24 * 60 * minute), ['report']],
  ])('%s a report is due, and the platform is asked for news only where it can tell', async (_, happen, wanted) => {
    watchPlatform();
    await refresh(report);
    expect(isDue(report)).toBe(false);
    pass(minute);
    await happen();
    if (when === 'at the next start') {
      queryClient.clear();
      setAppState(nothingKnown);
    }
    pass(minute);
    const asked = watchPlatform();
    expect(isDue(report)).toBe(true);
    await refreshBy(report, 'askFirst');
    await refreshBy(report, 'askFirst');
    expect(asked).toEqual(wanted);
  });
});

test.each([
  ['a report', () => refresh(report), ['report', 'report']],
  ['news', () => refreshBy(report, 'askFirst'), ['news', 'report']],
])('what changes while the platform is asked for %s is asked for once more', async (_, ask, wanted) => {
  await saveForTests({ dashboardData: '1', lastDasboardUpdatedDate: fullDateText() });
  pass(minute);
  const asked = watchPlatform(() => {
    pass(minute);
    if (asked.length === 1) void familyChanged();
  });
  await ask();
  expect(asked).toEqual(wanted);
  expect(isDue(report)).toBe(false);
});

const goals = { ...report, writeDate: () => 'Thu Dec 17 2026' };

test.each([
  ['of today rests', 'Thu Dec 17 2026', false, 0],
  ['of an earlier day is asked for once', 'Wed Dec 16 2026', false, 1],
  ['from before the family’s money changed is asked for once', 'Thu Dec 17 2026', true, 1],
])('a daily record %s', async (_, lastDasboardUpdatedDate, hasChanged, times) => {
  await saveForTests({ dashboardData: '1', lastDasboardUpdatedDate });
  const platform = vi.fn(() => ({ data: { data: { value: 2 } } }));
  answerWith(platform);
  if (hasChanged) await familyChanged();
  pass(minute);
  await refreshBy(goals, 'daily');
  await refreshBy(goals, 'daily');
  expect(platform).toHaveBeenCalledTimes(times);
  pass(minute);
  await familyChanged();
  await refreshBy(goals, 'daily');
  expect(platform).toHaveBeenCalledTimes(times + 1);
});

test('news for one report makes the day’s copy of another due, at the next start too; no return asks again for it', async () => {
  const balance = {
    ...report,
    question: { ...report.question, url: 'https://platform.example/balance' },
    key: 'vendrelData',
    dateKey: 'lastVendrelUpdateDate',
  };
  const entries = { vendrelData: '1', lastVendrelUpdateDate: fullDateText() };
  await saveForTests({ ...entries, dashboardData: '1', lastDasboardUpdatedDate: dayText() });
  pass(minute);
  answerWith(() => ({ data: { status: 1 } }));
  expect(await checkForNews(balance)).toBe(true);
  queryClient.clear();
  setAppState(nothingKnown);

  const asked = watchPlatform();
  await refreshBy(goals, 'daily');
  pass(minute);
  moneyMayHaveMoved();
  await refreshBy(goals, 'daily');
  expect(asked).toEqual(['report']);
});

test('after the sign-out nothing more is shown or stored', async () => {
  await saveForTests({ dashboardData: '1' });
  let answer: (() => void) | undefined;
  answerWith(() => new Promise((resolve) => (answer = () => resolve({ data: { data: { value: 2 } } }))));
  const asking = refresh(report);
  await vi.waitFor(() => expect(answer).toBeDefined());
  const reading = checkForNews(report);
  logoutActions();
  answer?.();
  await asking;
  expect(await reading).toBe(false);
  expect(shown()).toEqual([]);
  expect(await stored()).toEqual({});
});

test('three lost requests are repeated, whatever succeeds between them; the fourth is told', () => {
  const { retry } = threeMoreTries();
  const lost = new Unanswered({ end: 'lost', kind: 'offline', message: '', reply: {} });
  const refused = new Unanswered({ end: 'refused', message: 'No', reply: {} });
  expect([1, 2, 3, 4, 5].map(() => retry(0, lost))).toEqual([true, true, true, false, true]);
  expect(retry(0, refused)).toBe(false);
});

test.each([
  ['Thu Dec 17 2026 16:12:03 GMT+0530', 'Thu Dec 17 2026 16:12:03 GMT+0530'],
  [undefined, '12/17/2026, 4:12:03 PM'],
  ['', '12/17/2026, 4:12:03 PM'],
])('a copy of %j is compared as of "%s"', async (lastUpdate, sent) => {
  vi.setSystemTime(new Date(2026, 11, 17, 16, 12, 3));
  answerWith((request) => {
    expect(sentFields(request).at(-1)).toEqual(['last_updated_date', sent]);
    return { data: { status: 0 } };
  });
  expect(await isDataAvailable(lastUpdate)).toMatchObject({ end: 'accepted', answer: false });
});
