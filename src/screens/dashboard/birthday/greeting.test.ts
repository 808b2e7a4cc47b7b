import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { setClientID, setLoginData } from '@/session/sessionStore';

import { isToBeGreeted } from './greeting';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

function signIn(client: string, user_dob: string) {
  setClientID(client);
  setLoginData(JSON.stringify({ user_dob }));
}

test('each investor of a phone is greeted once on their birthday, every year', async () => {
  vi.setSystemTime(new Date(2026, 7, 13, 23));
  signIn('1', '1971-08-14');
  expect(await isToBeGreeted()).toBe(false);

  vi.setSystemTime(new Date(2026, 7, 14, 8));
  expect(await isToBeGreeted()).toBe(true);
  expect(await isToBeGreeted()).toBe(false);
  signIn('2', '1999-08-14');
  expect(await isToBeGreeted()).toBe(true);
  signIn('1', '1971-08-14');
  expect(await isToBeGreeted()).toBe(false);

  vi.setSystemTime(new Date(2027, 7, 14, 8));
  expect(await isToBeGreeted()).toBe(true);
});
