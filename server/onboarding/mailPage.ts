/*
 * Shows the form behind the confirmation mail and takes its answer. The GET only carries the token
 * from the link into a hidden field, and it is the POST that opens the client code, so merely
 * following the link registers nobody.
 */
import type { FastifyInstance } from 'fastify';

import type { Fields } from '../fields';
import { escapeHTML, htmlPage } from '../html';
import type { State } from '../state';

const title = 'Confirm your registration';

/** The page behind the mail with which BSE asks the investor for a yes. */
export function addMailPage(platform: FastifyInstance, state: State) {
  platform.get<{ Querystring: { token?: string } }>('/confirm-registration', async ({ query }, reply) => {
    const body = `<p>Your distributor has asked BSE to open a client code in your name.</p>
      <form method="post"><input type="hidden" name="token" value="${escapeHTML(query.token ?? '')}">
      <button>Yes, open it</button></form>`;
    return reply.type('text/html').send(htmlPage(title, body));
  });

  platform.post('/confirm-registration', async (request, reply) => {
    // A confirmed mail is deleted, so posting the same token twice gives the second text, as does
    // a mail past its days.
    const isConfirmed = state.onboarding.confirm((request.body as Fields).text('token'));
    const body = isConfirmed
      ? '<p>You are registered, and can place orders in the app.</p>'
      : '<p>This mail no longer counts. Please register again in the app.</p>';
    return reply.type('text/html').send(htmlPage(title, body));
  });
}
