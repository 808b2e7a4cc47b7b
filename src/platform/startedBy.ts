import { Platform } from 'react-native';

import { keyValueStore } from './keyValueStore';

/**
 * Android hands over the tapped notification that once started the app whenever it brings back the app from the recent
 * ones, be it days later: it counts once.
 */
export async function takeOnce(key: string, start: string, take: () => void) {
  if (Platform.OS !== 'android') return take();
  if ((await keyValueStore.get(key)) === start) return;
  take();
  await keyValueStore.set(key, start);
}
