import { isForNewcomers } from '@/config/build';
import { setBSEStatus, setICEXStatus, setKYCStatus, setNSEStatus } from '@/session/statusFlags';
import { asyncStorageKeys as keys, getStorageItems } from '@/session/storage';

const doneFlags = [
  [keys.isBSEDone, setBSEStatus],
  [keys.isNSEDone, setNSEStatus],
  [keys.isKYCDone, setKYCStatus],
  [keys.isICEXDone, setICEXStatus],
] as const;

/** What a new investor has done already; the home screen then asks no more for it. */
export async function restoreDoneFlags() {
  if (!isForNewcomers) return;
  await Promise.all(
    doneFlags.map(([key, set]) =>
      getStorageItems(key).then(
        (stored) => set(stored === 'true'),
        () => {},
      ),
    ),
  );
}
