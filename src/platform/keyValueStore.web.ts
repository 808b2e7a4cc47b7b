/** A browser's own store. It is told and asked at once, so everything takes effect in the order of the calls. */
export const keyValueStore: typeof import('./keyValueStore').keyValueStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  getMany: async (keys) => Object.fromEntries(keys.map((key) => [key, localStorage.getItem(key)])),
  removeMany: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
  allKeys: async () => Object.keys(localStorage),
};
