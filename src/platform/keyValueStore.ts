import AsyncStorage from '@react-native-async-storage/async-storage';

import { createOrder } from './inOrder';
import { forgetSecret, isSecret, keepSecret, readSecret } from './keychain';
import { cutUp, headOf, isPart, joined, partNames } from './longEntries';

/** A sign-out followed at once by a sign-in relies on it: the removals must not overtake the new entries. */
const inOrder = createOrder();

const read = async (names: string[]): Promise<Partial<Record<string, string | null>>> =>
  Object.fromEntries(await AsyncStorage.multiGet(names));

async function readWhole(key: string, text: string | null) {
  if (isSecret(key)) return readSecret(key, text);
  const head = headOf(text);
  if (!head) return text;
  const names = partNames(key, head.parts);
  const parts = await read(names);
  return joined(
    names.map((name) => parts[name] ?? null),
    head,
  );
}

/**
 * Entries may be of any length: the largest families' reports outgrow what an Android phone reads back in one piece.
 * Secrets lie in the phone's keychain. Reading one that is lost there fails.
 */
export const keyValueStore = {
  get: (key: string) => inOrder(async () => readWhole(key, await AsyncStorage.getItem(key))),
  set: (key: string, value: string) =>
    inOrder(() => (isSecret(key) ? keepSecret(key, value) : AsyncStorage.multiSet(cutUp(key, value)))),
  getMany: (keys: string[]) =>
    inOrder(async () => {
      const texts = await read(keys);
      const entries = keys.map(async (key) => [key, await readWhole(key, texts[key] ?? null)] as const);
      return Object.fromEntries(await Promise.all(entries));
    }),
  removeMany: (keys: string[]) =>
    inOrder(async () => {
      // First: a full store may refuse to remove anything, and then no PIN may open what stays.
      await Promise.all(keys.filter(isSecret).map(forgetSecret));
      const names = await AsyncStorage.getAllKeys();
      await AsyncStorage.multiRemove([...keys, ...names.filter((name) => keys.some((key) => isPart(name, key)))]);
    }),
  allKeys: () => inOrder(async () => (await AsyncStorage.getAllKeys()).filter((name) => !isPart(name))),
};
