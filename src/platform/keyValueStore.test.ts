import AsyncStorage from '@react-native-async-storage/async-storage';
import { expect, test, vi } from 'vitest';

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

// Without the ending, tests get the browser's half.
const { keyValueStore } = await vi.importActual<typeof import('./keyValueStore')>('./keyValueStore.ts');

test('a text longer than an Android phone reads at once comes back whole, and leaves nothing behind', async () => {
  const report = '₹1,00,000 👪'.repeat(300_000);
  await keyValueStore.set('report', report);
  await keyValueStore.set('other', 'short');
  const lengths = (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).map(([, text]) => text!.length);
  expect(Math.max(...lengths) * 3).toBeLessThan(2_000_000);

  expect(await keyValueStore.get('report')).toBe(report);
  expect(await keyValueStore.getMany(['report', 'other', 'none'])).toEqual({ report, other: 'short', none: null });
  expect(await keyValueStore.allKeys()).toEqual(expect.arrayContaining(['report', 'other']));
  expect(await keyValueStore.allKeys()).toHaveLength(2);

  await keyValueStore.set('report', 'short by now');
  expect(await keyValueStore.get('report')).toBe('short by now');
  await keyValueStore.removeMany(['report']);
  expect(await AsyncStorage.getAllKeys()).toEqual(['other']);
});

test('a long text of which a part was lost counts as absent', async () => {
  await keyValueStore.set('report', 'a'.repeat(1_200_000));
  const [part] = (await AsyncStorage.getAllKeys()).filter((name) => name !== 'report' && name.startsWith('report'));
  await AsyncStorage.multiRemove([part]);
  expect(await keyValueStore.get('report')).toBeNull();
});
