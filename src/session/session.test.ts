/*
 * Runs sign-in, sign-out and the handling of platform replies against a test storage and a
 * scripted platform, and checks what is held in memory as well as what is written. Before each
 * test the storage is emptied, a sign-out resets the state in memory, and the platform answers
 * with status 0. The session tests then seed entries, act on the shared `record` and read the
 * outcome back through `stored()`. The later ones cover the choice of exchange, the feature
 * settings and the limits of the two time stamps.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { deletePapers } from '@/platform/files';
import { emptyStorage, saveForTests, stored } from '@/testing/storage';
import { answerWith, sentFields } from '@/testing/platform';

import { fetchMobileFeatureSettings, getFeatureSetting } from './featureSettings';
import { forgetReplies, loginActions, logoutActions } from './sessionActions';
import type { LoginRecord } from './loginRecord';
import { checkLastLoggedInTime } from './loginTimeStamp';
import { checkLogoTimeStamp, getLastUpdatedARNLogoTimeStamp } from './logoTimeStamp';
import {
  getArnIDforAPI,
  getClientIDString,
  getExchangeFromLoginData,
  getLoginData,
  getUserDataForAnalytics,
  setLoginData,
} from './sessionStore';
import { getKYCStatus, setKYCStatus } from './statusFlags';
import { asyncStorageKeys, sessionSaver } from './storage';

vi.mock('@/platform/files', () => ({ deletePapers: vi.fn(async () => {}) }));

const record: LoginRecord = { agent_id: 345, user_id: '678', name: 'Asha', firm: { kept: true } } as LoginRecord;

beforeEach(async () => {
  await emptyStorage();
  // State in memory outlives a test, so emptying the storage alone would leave the former test's
  // investor signed in.
  logoutActions();
  answerWith(() => ({ data: { status: 0 } }));
});

test('a sign-in is there at the next start, with plain digits whatever form the id came in', async () => {
  // The text id is stored as it is and becomes a number only when `getArnIDforAPI` parses it; the
  // client's id is read back as text.
  loginActions({ ...record, agent_id: '345' as unknown as number });
  expect([getArnIDforAPI(), getClientIDString()]).toEqual([345, '678']);
  expect(getLoginData()).toMatchObject({ firm: { kept: true } });
  // The flags are texts here because `save` writes whatever is not a string as JSON.
  expect(await stored()).toMatchObject({ arnID: '345', clientID: '678', isKYCDone: 'false', isICEXDone: 'false' });
});

test('the texts of a login record are texts wherever it came from', () => {
  setLoginData('{"user_mobile":9820012345,"user_email":null,"name":{"first":"Asha"},"firm":{"kept":true}}');
  // A destructuring default steps in for undefined alone, so the expected empty texts show that
  // neither the null nor the object came through. The number became text.
  const { user_mobile, user_email = '', name = '' } = getLoginData();
  expect([user_mobile, user_email, name]).toEqual(['9820012345', '', '']);
  expect(getLoginData()).toMatchObject({ firm: { kept: true } });
});

test('a fresh start after a crash drops what the platform has told, and keeps the session', async () => {
  await saveForTests({ dashboardData: '{}', clientFolioData_17: '{}', localPin: 'x' });
  loginActions(record);
  // Called without further kinds, `removeStored` takes only the replies and the entries of family
  // members, so the PIN and the session's ids stay.
  forgetReplies();
  const left = await stored();
  expect(left).toMatchObject({ localPin: 'x', clientID: '678' });
  expect(left).not.toHaveProperty('dashboardData');
  expect(left).not.toHaveProperty('clientFolioData_17');
});

test('a sign-out removes what is of the investor and keeps what is of the phone', async () => {
  // Member entries are found by case-sensitive inclusion: 'xclientFolioData' contains
  // 'clientFolioData' and goes, while 'ClientFolioData_17' differs in its first letter and stays.
  await saveForTests({
    clientFolioData_17: '{}',
    xclientFolioData: '{}',
    ClientFolioData_17: '{}',
    localPin: 'x',
    mobileStatusEnableDisable: '{}',
    appConfig: '{}',
    deviceToken: 't',
    lastMFReportUpdateDate: 'd',
  });
  loginActions(record);
  setKYCStatus(true);
  logoutActions();
  expect(getKYCStatus()).toBe(false);
  expect(getLoginData()).toEqual({});
  expect(getUserDataForAnalytics()).toBeNull();
  // The default sort compares code units, which puts the capital C first. The other two are
  // `phone` entries, a kind that `removeStored` does not take.
  expect(Object.keys(await stored()).sort()).toEqual(['ClientFolioData_17', 'appConfig', 'lastMFReportUpdateDate']);
});

test('for the next session of the same investor the drafts stay with their pictures, and the PIN goes', async () => {
  await saveForTests({ bankDetailsData: '{}', localPin: 'x', dashboardData: '{}' });
  // The sign-out in `beforeEach` has already called the mock, so its calls must be forgotten
  // before counting.
  vi.mocked(deletePapers).mockClear();
  logoutActions({ keepsDrafts: true });
  expect(await stored()).toEqual({ bankDetailsData: '{}' });
  expect(deletePapers).not.toHaveBeenCalled();
  logoutActions();
  expect(await stored()).toEqual({});
  expect(deletePapers).toHaveBeenCalled();
});

test("a sign-out does not overtake the next investor's sign-in, and late data of the first write nothing", async () => {
  loginActions(record);
  // The saver remembers the session in which it was taken. By the time it is called the sign-out
  // has ended that session, so it writes nothing.
  const save = sessionSaver();
  logoutActions();
  loginActions({ ...record, user_id: '999' });
  save(asyncStorageKeys.dashboardData, { of: 'the first' });
  expect(await stored()).toMatchObject({ clientID: '999' });
  expect(await stored()).not.toHaveProperty('dashboardData');
});

// The BSE flag is parsed as a number, so '0' falls through to NSE, and true becomes NaN and counts
// as unset. The other two flags are only tested for truth. BSE wins over NSE when both are set.
test.each([
  [{ BSE_enable: '0', NSE_enable: 1 }, 'NSE'],
  [{ BSE_enable: '1', NSE_enable: 1 }, 'BSE'],
  [{ BSE_enable: true }, ''],
  [{ ICEX_enable: 1 }, 'ICEX'],
])('%j orders through "%s"', (flags, exchange) => {
  expect(getExchangeFromLoginData(flags)).toBe(exchange);
});

test("the platform's feature settings hold over the stored copy, and only known features count", async () => {
  loginActions(record);
  await saveForTests({ mobileStatusEnableDisable: JSON.stringify({ 19: { feature_id: 19, mobile_status: 0 } }) });
  answerWith((request) => {
    expect(sentFields(request)).toEqual([['arn_id', '345']]);
    return {
      data: {
        data: [{ feature_id: 24, mobile_status: 0 }, { feature_id: '19', mobile_status: '5' }, null, { feature_id: 3 }],
      },
    };
  });
  await fetchMobileFeatureSettings();
  // The reply's 0 holds for feature 24, and its '5' replaces the stored 0 of feature 19 although
  // id and status came as text. The null entry is passed over.
  expect(getFeatureSetting(24)?.mobile_status).toBe(0);
  expect(getFeatureSetting(19)?.mobile_status).toBe(5);
  expect(getFeatureSetting(3)).toBeUndefined();
  logoutActions();
  // The sign-out drops what the platform said, so the status goes back from 0 to 1.
  expect(getFeatureSetting(24)?.mobile_status).toBe(1);
});

test.each([
  ['exactly two days old', 0, false],
  ['a millisecond older', 1, true],
])('a logo time %s', async (_, older, isRenewed) => {
  // Only `Date` is faked; timers stay real, so that awaited work depending on them can still
  // finish.
  vi.useFakeTimers({ now: 1_800_000_000_000, toFake: ['Date'] });
  // Two days are 172,800,000 ms. That age keeps the stored time, and 172,800,001 ms renews it to
  // now.
  const time = Date.now() - 2 * 86_400_000 - older;
  await saveForTests({ arnLogoUpdateTimeStamp: String(time) });
  await checkLogoTimeStamp();
  expect(getLastUpdatedARNLogoTimeStamp()).toBe(isRenewed ? Date.now() : time);
  vi.useRealTimers();
});

// A missing sign-in time behaves like 0: a sign-out at 0 does not count, one at 1 does. Equal
// times leave the investor signed in.
test.each([
  [undefined, 0, false],
  [undefined, 1, true],
  ['100', 100, false],
  ['100', 101, true],
])('signed in at %s and signed out by the platform at %s: out is %s', async (signedIn, signedOut, isOut) => {
  if (signedIn) await saveForTests({ loggedInTimeStamp: signedIn });
  expect(await new Promise((resolve) => checkLastLoggedInTime(signedOut, resolve))).toBe(isOut);
});
