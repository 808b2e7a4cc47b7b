// The browser's storage, as far as the key-value store needs it.
const entries = new Map<string, string>();
const localStorage = {
  get length() {
    return entries.size;
  },
  key: (index: number) => [...entries.keys()][index] ?? null,
  getItem: (key: string) => entries.get(key) ?? null,
  setItem: (key: string, value: string) => void entries.set(key, String(value)),
  removeItem: (key: string) => void entries.delete(key),
  clear: () => entries.clear(),
};
Object.assign(globalThis, { localStorage });
