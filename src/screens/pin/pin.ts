import { appTypes, kestraConstants } from '@/config/build';
import { setBSEStatus, setICEXStatus, setKYCStatus, setNSEStatus } from '@/session/statusFlags';
import { asyncStorageKeys as keys, getStorageItems } from '@/session/storage';

export const pinLength = 4;

/** A PIN whose confirmation was deleted to its beginning may itself be wrong, so the title speaks of it again. */
export const newPinTitle = (typed: number, wasDeleted: boolean) =>
  typed > pinLength || (typed === pinLength && !wasDeleted)
    ? 'Confirm your security PIN'
    : 'Please create your security PIN';

const doneFlags = [
  [keys.isBSEDone, setBSEStatus],
  [keys.isNSEDone, setNSEStatus],
  [keys.isKYCDone, setKYCStatus],
  [keys.isICEXDone, setICEXStatus],
] as const;

/** What a new investor has done already; the home screen then asks no more for it. */
export async function restoreDoneFlags() {
  if (kestraConstants.appType !== appTypes.robo) return;
  await Promise.all(
    doneFlags.map(([key, set]) =>
      getStorageItems(key).then(
        (stored) => set(stored === 'true'),
        () => {},
      ),
    ),
  );
}
