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

// Rules read dates as phones do. Test files that share a worker share its Date, too.
if (Date.parse('12/31/2026')) globalThis.Date = strict(Date);
