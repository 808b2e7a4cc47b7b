import { platformOS } from '@/platform/device';
import { isPlayed } from '@/platform/journeys';
import { randomBytes } from '@/platform/randomBytes';

/**
 * How much work one try is: about a quarter of a second on a phone, whose script engine compiles nothing. Nor does the
 * journeys' browser. It stands in each record, so that old records outlive a change.
 */
const work = platformOS === 'web' && !isPlayed ? 2 ** 14 : 2 ** 10;

/** Only PINs need it; calling this ahead makes the first try as quick as the others. */
export const loadHashing = () => import('@noble/hashes/scrypt.js');

const toHex = (bytes: Uint8Array) => [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');

async function hashOf(pin: string, salt: string, N: number) {
  const { scryptAsync } = await loadHashing();
  return toHex(await scryptAsync(pin, salt, { N, r: 8, p: 1, dkLen: 32 }));
}

/** What the phone keeps of a PIN. */
export async function makePinRecord(pin: string) {
  const salt = toHex(randomBytes(16));
  return JSON.stringify({ salt, N: work, hash: await hashOf(pin, salt, work) });
}

/** No PIN fits an absent or unreadable record. */
export async function isPinOf(record: string | null | undefined, pin: string) {
  await loadHashing();
  try {
    const { salt, N, hash } = JSON.parse(record!);
    return (await hashOf(pin, salt, N)) === hash;
  } catch {
    return false;
  }
}
