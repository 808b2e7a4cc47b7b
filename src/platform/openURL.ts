import { Linking } from 'react-native';

import { isOpenable } from './openable';

/** Opens an address outside the app. A caller that does not wait for the promise may leave its failure alone. */
export function openURL(address?: string | null): Promise<unknown> {
  const opening = isOpenable(address) ? Linking.openURL(address) : Promise.reject(new Error('Not an address to open'));
  opening.catch(() => {});
  return opening;
}
