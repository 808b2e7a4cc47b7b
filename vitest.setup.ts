import { expect } from 'vitest';

import { strict } from './phone/engine';

/** The browser's store, for the run of one test file: its entries are its own properties. */
class Entries {
  [key: string]: unknown;
  getItem(key: string) {
    return Object.hasOwn(this, key) ? this[key] : null;
  }
  setItem(key: string, text: string) {
    this[key] = text;
  }
  removeItem(key: string) {
    delete this[key];
  }
}

Object.assign(globalThis, { localStorage: new Entries() });

// The app's rules have to read dates as phones do. The server runs on a computer.
if (!expect.getState().testPath?.includes('/server/')) globalThis.Date = strict(Date);
