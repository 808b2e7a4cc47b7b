import { setStringAsync } from 'expo-clipboard';

/** Puts a text where the investor can paste it from; false where that is forbidden. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
