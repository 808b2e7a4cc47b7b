/** Whose session the store holds. */
const holder = () => localStorage.getItem('clientID');

/** Whom this tab has found or put there; nobody is somebody too. */
let known: string | null | undefined;

/** All tabs share the store. In another one this tab's investor may have signed out, or made way for somebody else. */
function isOver() {
  if (known === undefined) known = holder();
  if (known === holder()) return false;
  window.location.reload();
  return true;
}

// Rule tests have no other tabs.
globalThis.addEventListener?.('storage', isOver);

/** What was meant for a session that is over does not touch the next one's, and whoever waits for it goes no further. */
const inOwnSession =
  <Given extends unknown[], Result>(use: (...given: Given) => Result) =>
  async (...given: Given): Promise<Result> => {
    if (isOver()) return new Promise(() => {});
    const result = use(...given);
    known = holder();
    return result;
  };

/** A browser's own store. It is told and asked at once, so everything takes effect in the order of the calls. */
export const keyValueStore: typeof import('./keyValueStore').keyValueStore = {
  get: inOwnSession((key) => localStorage.getItem(key)),
  set: inOwnSession((key, value) => localStorage.setItem(key, value)),
  getMany: inOwnSession((keys) => Object.fromEntries(keys.map((key) => [key, localStorage.getItem(key)]))),
  removeMany: inOwnSession((keys) => keys.forEach((key) => localStorage.removeItem(key))),
  allKeys: inOwnSession(() => Object.keys(localStorage)),
};
