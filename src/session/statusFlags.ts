import { appState, setAppState } from './appState';
import { asyncStorageKeys, save } from './storage';

/** What the investor has done already, with its copy in storage. The sign-out removes both. */
const doneFlag = (key: 'isKYCDone' | 'isBSEDone' | 'isNSEDone' | 'isICEXDone') => ({
  get: () => appState()[key],
  set(flag = false) {
    setAppState({ [key]: flag });
    void save(asyncStorageKeys[key], flag);
  },
});

export const { get: getKYCStatus, set: setKYCStatus } = doneFlag('isKYCDone');
export const { get: getBSEStatus, set: setBSEStatus } = doneFlag('isBSEDone');
export const { get: getNSEStatus, set: setNSEStatus } = doneFlag('isNSEDone');
export const { get: getICEXStatus, set: setICEXStatus } = doneFlag('isICEXDone');

/** Whether the investor is known to be registered there. */
export const isRegisteredAt = { BSE: getBSEStatus, NSE: getNSEStatus, ICEX: getICEXStatus };

/** The last check of the exchanges allowed orders through them. Nothing reads it back. */
const allowedFlag =
  (key: string) =>
  (flag = false) =>
    save(key, flag);

export const setBSEAllowedStatus = allowedFlag(asyncStorageKeys.isBSEAllowed);
export const setNSEAllowedStatus = allowedFlag(asyncStorageKeys.isNSEAllowed);
export const setICEXAllowedStatus = allowedFlag(asyncStorageKeys.isICEXAllowed);
