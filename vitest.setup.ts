import { vi } from 'vitest';

// The phone's key-value store, for the run of one test file.
vi.mock('@react-native-async-storage/async-storage', () => {
  const entries = new Map<string, string>();
  return {
    default: {
      getItem: async (key: string) => entries.get(key) ?? null,
      multiSet: async (pairs: [string, string][]) => pairs.forEach(([key, value]) => entries.set(key, value)),
      multiGet: async (keys: string[]) => keys.map((key) => [key, entries.get(key) ?? null]),
      multiRemove: async (keys: string[]) => keys.forEach((key) => entries.delete(key)),
      getAllKeys: async () => [...entries.keys()],
    },
  };
});
