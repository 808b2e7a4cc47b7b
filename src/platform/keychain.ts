import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { randomBytes } from './randomBytes';

/** Entries that could be guessed by whoever has a copy of the phone's ordinary store. */
export const isSecret = (name: string) => name === 'localPin';

const sign = 'in the keychain: ';
const isMark = (text: string | null): text is string => !!text?.startsWith(sign);
const newMark = () => `${sign}${randomBytes(16).join()};`;

const onThisPhone = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * In the ordinary store stands a mark, with which the text in the keychain begins: an iPhone's keychain outlives the
 * app, and the next installation must not take what the last one has left there.
 */
export async function keepSecret(name: string, text: string) {
  const present = await AsyncStorage.getItem(name);
  const mark = isMark(present) ? present : newMark();
  // Where the keychain fails, something is known to be lost, not to have never been there.
  if (!present) await AsyncStorage.setItem(name, mark);
  await SecureStore.setItemAsync(name, mark + text, onThisPhone);
  await AsyncStorage.setItem(name, mark);
}

/** Reads what the entry in the ordinary store stands for. It fails when the keychain no longer gives that. */
export async function readSecret(name: string, present: string | null) {
  if (!present) return null;
  if (!isMark(present)) {
    // Earlier versions kept it here. It moves now or, where the keychain fails, at a later start.
    await keepSecret(name, present).catch(() => {});
    return present;
  }
  const kept = await SecureStore.getItemAsync(name);
  if (!kept?.startsWith(present)) throw new Error(`The keychain has lost ${name}`);
  return kept.slice(present.length);
}

/** Without its mark a secret is worthless, so it may stay where the keychain fails. */
export const forgetSecret = (name: string) => SecureStore.deleteItemAsync(name).catch(() => {});
