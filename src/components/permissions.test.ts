/*
 * Runs the permission checks with the phone's services and the alert mocked, so that each answer a
 * phone can give is played through `requestPermission`. `ask` plays one answer to the camera check
 * and hands back the caller's callback. The tests then look at who was told: the callback at once,
 * or first the alert with its two buttons.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { androidAPILevel } from '@/platform/device';
import { openAppSettings, requestPermission } from '@/platform/permissionService';

import { showAlert } from './messages';
import {
  checkCameraPermission,
  checkPostNotificationPermission,
  checkStorageWritePermission,
  getGeneralError,
} from './permissions';

vi.mock('@/platform/device', () => ({ platformOS: 'android', androidAPILevel: vi.fn() }));
vi.mock('@/platform/permissionService', () => ({ requestPermission: vi.fn(), openAppSettings: vi.fn() }));
vi.mock('./messages', () => ({ showAlert: vi.fn() }));

// A reset also drops the answers set by `mockResolvedValue`, so no case inherits the level or the
// result of the one before.
beforeEach(() => vi.resetAllMocks());

const ask = async (result: unknown) => {
  // An Error in the table makes the request reject, so replies and failures share one table.
  vi.mocked(requestPermission).mockImplementation(async () => {
    if (result instanceof Error) throw result;
    return result as 'granted';
  });
  const callback = vi.fn();
  checkCameraPermission(callback);
  // The camera check returns no promise to await. A turn of the timers lets its pending promises
  // settle before the callback is examined.
  await new Promise((done) => setTimeout(done));
  return callback;
};

test.each([
  ['granted', null],
  ['unavailable', getGeneralError()],
  ['limited', getGeneralError()],
  [new Error('no service'), getGeneralError()],
])('%s is told at once', async (result, outcome) => {
  const callback = await ask(result);
  expect(callback.mock.calls).toEqual([[outcome]]);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each(['denied', 'blocked'])('%s is explained, and only "Later" tells the caller', async (result) => {
  const callback = await ask(result);
  const alert = vi.mocked(showAlert).mock.lastCall![0]!;
  alert.action?.();
  expect(openAppSettings).toHaveBeenCalled();
  expect(callback).not.toHaveBeenCalled();
  alert.cancelAction?.();
  expect(callback.mock.calls).toEqual([[getGeneralError()]]);
});

test.each([
  [32, ['storage']],
  [33, ['notifications']],
])('Android %i is asked for %o', async (level, kinds) => {
  vi.mocked(androidAPILevel).mockResolvedValue(level);
  vi.mocked(requestPermission).mockResolvedValue('granted');
  const stored = vi.fn();
  await checkStorageWritePermission(stored);
  await checkPostNotificationPermission();
  // Flattened, the arguments of both checks show that one request was made: on 32 the notification
  // check stays silent, on 33 the storage check reports null without asking.
  expect(vi.mocked(requestPermission).mock.calls.flat()).toEqual(kinds);
  expect(stored.mock.calls).toEqual([[null]]);
});
