import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { appVersion } from '@/api/headers';
import { appState, resetNotices, setAppState } from '@/session/appState';
import { answerWith } from '@/testing/platform';

import { createUpdateCheck } from './updateCheck';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function start(
  state: { isAppUpdatesChecked: boolean; isUpdateAvailable: boolean },
  version = appVersion,
  force_update_status: unknown = 1,
) {
  const asked: string[] = [];
  answerWith(({ url = '' }) => {
    asked.push(url.split('/').at(-1)!);
    return { data: { status: 1, data: { version }, force_update_status } };
  });
  resetNotices();
  setAppState(state);
  const updates = createUpdateCheck();
  updates.checkAppUpdates();
  return { asked, updates };
}

test('what the splash found is only followed up, and refreshes ask nothing more', async () => {
  const { asked, updates } = start({ isAppUpdatesChecked: true, isUpdateAvailable: true });
  updates.checkAgain();
  await vi.advanceTimersByTimeAsync(5000);
  expect(asked).toEqual(['force-update-investor']);
  expect(appState().showForceUpdatePopUp).toBe(true);
});

test.each([
  ['1', true],
  [true, true],
  ['0', false],
  [null, false],
  [[], false],
])('an update that is forced by %j locks the app: %s', async (word, isLocked) => {
  start({ isAppUpdatesChecked: true, isUpdateAvailable: true }, appVersion, word);
  await vi.advanceTimersByTimeAsync(1000);
  expect(appState().showForceUpdatePopUp).toBe(isLocked);
});

test('where the splash got no answer, the home screen asks after a second and again with each refresh, until it closes', async () => {
  const { asked, updates } = start({ isAppUpdatesChecked: false, isUpdateAvailable: false });
  updates.checkAgain();
  await vi.advanceTimersByTimeAsync(1500);
  expect(asked).toEqual(['app-version']);
  expect(appState().isUpdateAvailable).toBe(false);
  updates.checkAgain();
  await vi.advanceTimersByTimeAsync(1500);
  expect(asked).toHaveLength(2);
  updates.checkAgain();
  updates.end();
  await vi.advanceTimersByTimeAsync(1500);
  expect(asked).toHaveLength(2);
});

test('a reply without a version is no update, and nobody is locked out for it', async () => {
  const { asked } = start({ isAppUpdatesChecked: false, isUpdateAvailable: false }, '');
  await vi.advanceTimersByTimeAsync(1500);
  expect(asked).toEqual(['app-version']);
  expect(appState()).toMatchObject({ isUpdateAvailable: false, showForceUpdatePopUp: false });
});

test('any other version text is an update', async () => {
  const { asked } = start({ isAppUpdatesChecked: false, isUpdateAvailable: false }, '0.9');
  await vi.advanceTimersByTimeAsync(1500);
  expect(asked).toEqual(['app-version', 'force-update-investor']);
  expect(appState().isUpdateAvailable).toBe(true);
});
