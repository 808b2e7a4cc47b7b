import AsyncStorage from '@react-native-async-storage/async-storage';
import { expect, test } from 'vitest';

import { keyValueStore } from './keyValueStore';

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
