/*
 * Checks the calls that several screens share, with a scripted platform and a clock set to one
 * fixed local moment. The fixed clock makes both the spacing of retries and the default date text
 * predictable.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { answerWith, sentFields } from '@/testing/platform';

import { appState } from './appState';
import { getConfigKeys, getVideoKYCConstants } from './configKeys';
import { fetchAppMasterData, getVideoKYCCredentials, isDataAvailable } from './sharedCalls';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 17, 16, 12, 3) }));
afterEach(() => void vi.useRealTimers());

test('the master data are tried four times, ten seconds apart', async () => {
  const asked: number[] = [];
  const start = Date.now();
  answerWith(() => {
    asked.push(Date.now() - start);
    throw new Error('no network');
  });
  fetchAppMasterData();
  // Two minutes reach far beyond the last try at 30 seconds, so a fifth one would show up in
  // `asked`.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(asked).toEqual([0, 10_000, 20_000, 30_000]);
});

test('links replace the former ones whole, and an empty list changes nothing', async () => {
  const links = { camsOnlineCASRequestLink: 'https://registrar.example/cas' };
  answerWith(() => ({ data: { status: 1, data: { links } } }));
  await fetchAppMasterData();
  // Empty links still count as present, so this reply neither replaces the stored ones nor starts
  // a retry.
  answerWith(() => ({ data: { status: 1, data: { links: {} } } }));
  await fetchAppMasterData();
  expect(appState().links).toEqual(links);
});

test('the captcha setting arrives also without a login', async () => {
  // A user name without a password is not taken over, whereas false is a captcha setting like any
  // other, since only undefined is skipped.
  answerWith(() => ({ data: { status: 1, data: { byPassCaptcha: false, channel_login_username: 'only' } } }));
  await getVideoKYCCredentials();
  expect(getVideoKYCConstants().byPassCaptcha).toBe(false);
  expect(getConfigKeys().channel_login_username).toBe('');
});

// An empty text counts as no time, just like undefined, and the present moment is sent instead.
test.each([
  ['Thu Dec 17 2026 16:12:03 GMT+0530', 'Thu Dec 17 2026 16:12:03 GMT+0530'],
  [undefined, '12/17/2026, 4:12:03 PM'],
  ['', '12/17/2026, 4:12:03 PM'],
])('a copy of %j is compared as of "%s"', async (lastUpdate, sent) => {
  answerWith((request) => {
    expect(sentFields(request).at(-1)).toEqual(['last_updated_date', sent]);
    return { data: { status: 0 } };
  });
  // Status 0 is an accepted answer here, meaning that there is nothing newer.
  expect(await isDataAvailable(lastUpdate)).toMatchObject({ end: 'accepted', answer: false });
});
