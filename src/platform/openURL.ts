import { Linking } from 'react-native';

import { waysTo } from './intent';
import { isOpenable } from './openable';
import { tellUnopened } from './tellUnopened';

async function openFirst([address, ...others]: string[]): Promise<unknown> {
  if (!address) throw new Error('Not an address to open');
  if (!others.length) return Linking.openURL(address);
  return Linking.openURL(address).catch(() => openFirst(others));
}

/** Opens an address outside the app. Where nothing can open it, the investor is told; then it gives false. */
export async function openURL(address: string | null | undefined, tell = tellUnopened) {
  try {
    await openFirst(isOpenable(address) ? waysTo(address) : []);
    return true;
  } catch {
    tell();
    return false;
  }
}
