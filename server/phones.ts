import { randomBytes } from 'node:crypto';

import type { FastifyReply, FastifyRequest } from 'fastify';

import type { Client } from './data/people';

/** Those that give a phone its client. */
const signIns = ['/api/api/login', '/api/api/verify-otp-for-login', '/kestraN/app/confirm-sign-in-link'];
const passwordChange = '/api/api/client-change-password';

const cookieOf = ({ headers }: FastifyRequest) => /(?:^|; )phone=([\w-]+)/.exec(headers.cookie ?? '')?.[1] ?? '';

const setCookie = (reply: FastifyReply, value: string, seconds: number) =>
  reply.header('set-cookie', `phone=${value}; Path=/; Max-Age=${seconds}; HttpOnly; SameSite=Lax`);

/** Tells a client's phones apart, so that a new password leaves only the one signed in that has chosen it. */
export class Phones {
  private readonly known = new Map<string, { client: string; isSignedOut: boolean }>();

  signOut({ id }: Client) {
    for (const phone of this.known.values()) if (phone.client === id) phone.isSignedOut = true;
  }

  /** Whether this phone has to sign in again, and does something else. The answer takes its cookie back. */
  isTurnedAway(path: string, request: FastifyRequest, reply: FastifyReply) {
    const isSignedOut = this.known.get(cookieOf(request))?.isSignedOut ?? false;
    if (isSignedOut) setCookie(reply, '', 0);
    return isSignedOut && !signIns.includes(path);
  }

  /** Looks at what a phone has achieved. */
  note(
    path: string,
    answer: { status?: unknown; data?: { user_id?: string } },
    request: FastifyRequest,
    reply: FastifyReply,
  ) {
    if (!answer.status) return;
    const phone = this.known.get(cookieOf(request));
    if (path === passwordChange && phone) phone.isSignedOut = false;
    if (!signIns.includes(path)) return;
    const name = randomBytes(12).toString('base64url');
    this.known.set(name, { client: answer.data!.user_id!, isSignedOut: false });
    setCookie(reply, name, 365 * 24 * 3600);
  }
}
