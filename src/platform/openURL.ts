import { Linking } from 'react-native';

import { waysTo } from './intent';
import { isOpenable } from './openable';

async function openFirst([address, ...others]: string[]): Promise<unknown> {
  if (!address) throw new Error('Not an address to open');
  if (!others.length) return Linking.openURL(address);
  return Linking.openURL(address).catch(() => openFirst(others));
}

/** Opens an address outside the app. A caller that does not wait for the promise may leave its failure alone. */
export function openURL(address?: string | null): Promise<unknown> {
  const opening = (async () => openFirst(isOpenable(address) ? waysTo(address) : []))();
  opening.catch(() => {});
  return opening;
}
