import * as Linking from 'expo-linking';

import { takeOnce } from './startedBy';

/** Tells whether the address has done what it is for. */
type Listener = (address: string) => Promise<boolean>;

async function takeStartLink(listener: Listener) {
  const address = await Linking.getInitialURL();
  if (address) await takeOnce('usedStartLink', address, () => listener(address));
}

/** Hands over the address that opened the app, and each one that is opened while it runs. */
export function watchLinks(listener: Listener) {
  takeStartLink(listener).catch(() => {});
  Linking.addEventListener('url', ({ url }) => void listener(url));
}
