import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import { sampleDistributors } from './data/distributors';
import { sampleClients, type Client } from './data/people';

const linkLifetime = 7 * 24 * 3600_000;

/** Everything that one server remembers. Tests read and change it freely. */
export class State {
  readonly distributors = sampleDistributors();
  readonly clients = sampleClients();
  private readonly secret = randomBytes(32);
  private readonly changes = new Map<string, number>();
  private readonly startedAt = Date.now();

  /** @param version the app's current version, as the stores would have it */
  constructor(public version: string) {}

  distributor(id: number) {
    return this.distributors.find((distributor) => distributor.id === id);
  }

  client(distributor: number, id: string) {
    return this.clients.find((client) => client.distributor === distributor && client.id === id);
  }

  /** The client who signs in with this user name or e-mail address. */
  account(userName: string) {
    const name = userName.trim().toLowerCase();
    return this.clients.find((client) => client.userName.toLowerCase() === name || client.email === name);
  }

  /** When this client's figures last changed, in milliseconds. */
  changedAt({ family }: Client) {
    return this.changes.get(family) ?? this.startedAt;
  }

  /** Phones that ask from now on learn that this client's figures are newer than theirs. */
  touch({ family }: Client) {
    this.changes.set(family, Date.now());
  }

  linkToken(client: Client, expires = Date.now() + linkLifetime) {
    return `${expires}.${this.seal(client, expires)}`;
  }

  isLinkTokenValid(client: Client, token: string) {
    const [expires, seal] = token.split('.');
    const given = Buffer.from(seal ?? '');
    const right = Buffer.from(this.seal(client, Number(expires)));
    return given.length === right.length && timingSafeEqual(given, right) && Number(expires) > Date.now();
  }

  private seal({ distributor, id }: Client, expires: number) {
    return createHmac('sha256', this.secret).update(`${distributor}.${id}.${expires}`).digest('base64url');
  }
}
