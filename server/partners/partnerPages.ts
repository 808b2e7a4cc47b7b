import { privateDecrypt } from 'node:crypto';

import type { FastifyInstance } from 'fastify';

import sampleKey from '../data/sampleKey.json';
import { escapeHTML, htmlPage } from '../html';
import type { State } from '../state';

/** Who is meant, for the owner of the key alone; nothing when the text was made for another key. */
function readInvestor(cipher: string): { arnId?: number; clientId?: string } {
  try {
    const text = privateDecrypt({ key: sampleKey.privateKey, oaepHash: 'sha256' }, Buffer.from(cipher, 'base64'));
    return JSON.parse(text.toString());
  } catch {
    return {};
  }
}

/** The pages of partners that know the investor from the address. */
export function addPartnerPages(outside: FastifyInstance, state: State) {
  outside.get<{ Querystring: { client?: string } }>('/broker', async ({ query: { client = '' } }, reply) => {
    const body = `<form method="post"><input type="hidden" name="client" value="${escapeHTML(client)}">
      <button>Confirm who I am</button></form>`;
    return reply.type('text/html').send(htmlPage('US shares', body));
  });
  outside.post('/broker', async (request, reply) => {
    state.broker.open((request.body as { text: (name: string) => string }).text('client'));
    return reply.type('text/html').send(htmlPage('US shares', '<p>Your account is open.</p>'));
  });

  outside.get('/deposits', async (request, reply) => {
    // A plus sign in an address is no blank here.
    const cipher = decodeURIComponent(request.url.split('investor=')[1] ?? '');
    const { arnId = 0, clientId = '' } = readInvestor(cipher);
    const client = state.client(arnId, clientId);
    const body = client
      ? `<p>Welcome, ${escapeHTML(client.name)}.</p><table><tr><td>1 year</td><td>7.10%</td></tr>
        <tr><td>3 years</td><td>7.45%</td></tr></table>`
      : '<p>We could not find out who you are. Please open this page from the app.</p>';
    return reply.type('text/html').send(htmlPage('Fixed deposits', body));
  });
}
