import { nowAtPlatform } from '@/api/platformTime';

import { asyncStorageKeys, getStorageItems, save } from './storage';

/** Notes the sign-in's moment in whole seconds, to be compared with the platform's last forced sign-out. */
export const saveLoggedInTimeStamp = (write: (key: string, value: unknown) => unknown = save) =>
  write(asyncStorageKeys.loggedInTimeStamp, String(Math.floor(nowAtPlatform() / 1000)));

/** Tells whether the platform has signed this client out since the sign-in on this phone. */
export function checkLastLoggedInTime(serverTime = 0, callback: (isSignedOut: boolean) => void = () => {}) {
  getStorageItems(asyncStorageKeys.loggedInTimeStamp)
    .then((stored) => callback(serverTime > (stored ? Number.parseInt(stored, 10) : 0)))
    .catch(() => {});
}
