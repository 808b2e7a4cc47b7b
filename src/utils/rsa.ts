import { sha256 } from '@noble/hashes/sha2.js';

import { randomBytes } from '@/platform/randomBytes';

const toNumber = (bytes: Uint8Array) => bytes.reduce((number, byte) => (number << 8n) | BigInt(byte), 0n);

function toBytes(number: bigint, length: number) {
  const bytes = new Uint8Array(length);
  for (let place = length - 1, rest = number; place >= 0; place--, rest >>= 8n) bytes[place] = Number(rest & 0xffn);
  return bytes;
}

/** The content of the DER element that begins at a place, and where the next one begins. */
function element(der: Uint8Array, at: number) {
  const first = der[at + 1] ?? 0;
  const lengthBytes = first & 0x80 ? first & 0x7f : 0;
  const length = lengthBytes ? Number(toNumber(der.subarray(at + 2, at + 2 + lengthBytes))) : first;
  const start = at + 2 + lengthBytes;
  return { start, content: der.subarray(start, start + length), next: start + length };
}

const number = 0x02;

/** Modulus and exponent of a public key in PEM form, with or without the frame that names its kind. */
function readKey(pem: string) {
  const text = atob(pem.replace(/-----[^-]+-----|\s/g, ''));
  const der = Uint8Array.from(text, (letter) => letter.charCodeAt(0));
  let at = element(der, 0).start;
  if (der[at] !== number) {
    const bits = element(der, element(der, at).next);
    at = element(der, bits.start + 1).start;
  }
  const modulus = element(der, at);
  return { modulus: toNumber(modulus.content), exponent: toNumber(element(der, modulus.next).content) };
}

function power(base: bigint, exponent: bigint, modulus: bigint) {
  let result = 1n;
  for (let factor = base, rest = exponent; rest > 0n; rest >>= 1n, factor = (factor * factor) % modulus) {
    if (rest & 1n) result = (result * factor) % modulus;
  }
  return result;
}

/** So many bytes that follow from a seed. */
function maskOf(seed: Uint8Array, length: number) {
  const blocks = Array.from({ length: Math.ceil(length / 32) }, (_, count) =>
    sha256(Uint8Array.of(...seed, 0, 0, 0, count)),
  );
  return Uint8Array.from(blocks.flatMap((block) => [...block])).subarray(0, length);
}

const mix = (bytes: Uint8Array, mask: Uint8Array) => bytes.map((byte, index) => byte ^ mask[index]!);

/**
 * Encrypts a short text for the owner of a public key (RSA with OAEP and SHA-256), as Base64. The phones' own
 * facilities differ here, and one text is encrypted at a tap, so the app does it itself.
 */
export function encryptFor(pem: string, text: string) {
  const { modulus, exponent } = readKey(pem);
  const size = Math.ceil(modulus.toString(16).length / 2);
  const message = new TextEncoder().encode(text);
  const block = new Uint8Array(size - 33);
  if (message.length > block.length - 33) throw new Error('The text is too long for this key.');
  block.set(sha256(new Uint8Array()));
  block[block.length - message.length - 1] = 1;
  block.set(message, block.length - message.length);
  const seed = randomBytes(32);
  const maskedBlock = mix(block, maskOf(seed, block.length));
  const maskedSeed = mix(seed, maskOf(maskedBlock, 32));
  const cipher = power(toNumber(Uint8Array.of(0, ...maskedSeed, ...maskedBlock)), exponent, modulus);
  return btoa(String.fromCharCode(...toBytes(cipher, size)));
}
