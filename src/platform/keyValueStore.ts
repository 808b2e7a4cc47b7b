import AsyncStorage from '@react-native-async-storage/async-storage';

let last: Promise<unknown> = Promise.resolve();

/**
 * Operations take effect in the order in which they were issued. A sign-out followed at once by a sign-in
 * relies on it: the removals must not overtake the new entries.
 */
function inOrder<Result>(operation: () => Promise<Result>): Promise<Result> {
  const next = last.then(operation, operation);
  last = next.catch(() => {});
  return next;
}

export const keyValueStore = {
  get: (key: string) => inOrder(() => AsyncStorage.getItem(key)),
  set: (key: string, value: string) => inOrder(() => AsyncStorage.setItem(key, value)),
  getMany: (keys: string[]) => inOrder(async () => Object.fromEntries(await AsyncStorage.multiGet(keys))),
  removeMany: (keys: string[]) => inOrder(() => AsyncStorage.multiRemove(keys)),
  allKeys: () => inOrder(() => AsyncStorage.getAllKeys()),
};
