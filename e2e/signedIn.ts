import { randomBytes, scryptSync } from 'node:crypto';

import type { PlatformServer } from '../server';
import { loginRecord } from '../server/loginRecord';

function pinRecord(pin: string) {
  const salt = randomBytes(16).toString('hex');
  return JSON.stringify({ salt, N: 1024, hash: scryptSync(pin, salt, 32, { N: 1024 }).toString('hex') });
}

/**
 * What a phone has stored of a signed-in client. Without a PIN the app opens at home after its splash, as for
 * somebody who came by a sign-in link.
 */
export function signedIn(server: PlatformServer, userName = 'investor', pin?: string): Record<string, string> {
  const client = server.state.account(userName)!;
  const record = loginRecord(client, server.state, server.url);
  return {
    clientID: client.id,
    arnID: String(client.distributor),
    loginData: JSON.stringify({ ...record, lastLoginTime: 'Thu Dec 17 2026 16:12', isSSOLogin: !pin }),
    loggedInTimeStamp: String(Math.floor(Date.now() / 1000)),
    ...(pin && { localPin: pinRecord(pin) }),
  };
}
