import { asyncStorageKeys, save } from './storage';

/** A flag of the session with its copy in storage. A reset leaves the copy to the sign-out. */
function storedFlag(key: string) {
  let held = false;
  return {
    get: () => held,
    set(flag = false) {
      held = flag;
      save(key, flag);
    },
    reset() {
      held = false;
    },
  };
}

const kycDone = storedFlag(asyncStorageKeys.isKYCDone);
const bseDone = storedFlag(asyncStorageKeys.isBSEDone);
const nseDone = storedFlag(asyncStorageKeys.isNSEDone);
const icexDone = storedFlag(asyncStorageKeys.isICEXDone);

export const { get: getKYCStatus, set: setKYCStatus, reset: resetKYCStatus } = kycDone;
export const { get: getBSEStatus, set: setBSEStatus, reset: resetBSEStatus } = bseDone;
export const { get: getNSEStatus, set: setNSEStatus, reset: resetNSEStatus } = nseDone;
export const { get: getICEXStatus, set: setICEXStatus, reset: resetICEXStatus } = icexDone;

export const { set: setBSEAllowedStatus } = storedFlag(asyncStorageKeys.isBSEAllowed);
export const { set: setNSEAllowedStatus } = storedFlag(asyncStorageKeys.isNSEAllowed);
export const { set: setICEXAllowedStatus } = storedFlag(asyncStorageKeys.isICEXAllowed);
