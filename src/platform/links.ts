import { sha256 } from '@noble/hashes/sha2.js';
import * as Linking from 'expo-linking';
import { Platform } from 'react-native';

import { keyValueStore } from './keyValueStore';

/** Tells whether the address has done what it is for. */
type Listener = (address: string) => Promise<boolean>;

const usedKey = 'usedStartLink';

/** A sign-in link is as good as a password, so only its print is kept. */
const printOf = (address: string) => sha256(new TextEncoder().encode(address)).join();

/**
 * Android hands over the address that once started the app whenever it brings back the app from the recent ones, be it
 * days later: it counts once.
 */
async function takeStartLink(listener: Listener) {
  const address = await Linking.getInitialURL();
  if (!address) return;
  const print = printOf(address);
  const canComeBack = Platform.OS === 'android';
  if (canComeBack && (await keyValueStore.get(usedKey)) === print) return;
  if ((await listener(address)) && canComeBack) await keyValueStore.set(usedKey, print);
}

/** Hands over the address that opened the app, and each one that is opened while it runs. */
export function watchLinks(listener: Listener) {
  takeStartLink(listener).catch(() => {});
  Linking.addEventListener('url', ({ url }) => void listener(url));
}
