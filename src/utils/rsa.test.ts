import { generateKeyPairSync, privateDecrypt } from 'node:crypto';

import { expect, test } from 'vitest';

import { encryptFor } from './rsa';

test.each(['spki', 'pkcs1'] as const)('the owner of a key in %s form reads what was encrypted for him', (type) => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const pem = String(publicKey.export({ type, format: 'pem' }));
  const text = '{"arnId":1042,"clientId":"310401"}';
  const [first, second] = [encryptFor(pem, text), encryptFor(pem, text)];
  const read = (cipher: string) =>
    privateDecrypt({ key: privateKey, oaepHash: 'sha256' }, Buffer.from(cipher, 'base64')).toString();
  expect([read(first), read(second)]).toEqual([text, text]);
  expect(first).not.toBe(second);
});
