import { sha256 } from '@noble/hashes/sha2.js';
import { Platform } from 'react-native';

import { keyValueStore } from './keyValueStore';

/** A sign-in link is as good as a password, so only its print is kept. */
const printOf = (text: string) => sha256(new TextEncoder().encode(text)).join();

/**
 * Android hands over what once started the app, a link or a tapped notification, whenever it brings back the app from
 * the recent ones, be it days later: it counts once. `take` tells whether it has done what it is for.
 */
export async function takeOnce(key: string, start: string, take: () => Promise<boolean>) {
  const print = printOf(start);
  const canComeBack = Platform.OS === 'android';
  if (canComeBack && (await keyValueStore.get(key)) === print) return;
  if ((await take()) && canComeBack) await keyValueStore.set(key, print);
}
