import { keyValueStore } from '@/platform/keyValueStore';

export const saveForTests = (entries: Record<string, string>) =>
  Promise.all(Object.entries(entries).map(([key, value]) => keyValueStore.set(key, value)));

/** Everything in storage, once all that was under way has been done. */
export async function stored(): Promise<Record<string, string | null>> {
  await new Promise((resolve) => setTimeout(resolve));
  return keyValueStore.getMany([...(await keyValueStore.allKeys())]);
}

export const emptyStorage = async () => keyValueStore.removeMany([...(await keyValueStore.allKeys())]);
