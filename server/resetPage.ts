/*
 * Lets a client choose a new password from a link that carries a token. The GET handler looks the
 * token up and shows either a form or a notice that the link has expired. The form posts the token
 * back in a hidden field, and the POST handler tests the length and leaves the rest to
 * resetPassword.
 */
import type { FastifyInstance } from 'fastify';

import type { Fields } from './fields';
import { escapeHTML, htmlPage } from './html';
import { shortestPassword as shortest, type State } from './state';

/** The page behind a password-reset link. */
export function addResetPage(platform: FastifyInstance, state: State) {
  platform.get<{ Querystring: { token?: string } }>('/reset-password', async ({ query: { token = '' } }, reply) => {
    const client = state.clientOfReset(token);
    const body = client
      ? `<form method="post"><input type="hidden" name="token" value="${escapeHTML(token)}">
          <label for="password">New password for ${escapeHTML(client.userName)}</label>
          <input id="password" name="password" type="password" autocomplete="new-password" minlength="${shortest}" required>
          <button>Save</button></form>`
      : '<p>This link has expired. Please ask for a new one in the app.</p>';
    return reply.type('text/html').send(htmlPage('Reset your password', body));
  });

  platform.post('/reset-password', async (request, reply) => {
    const fields = request.body as Fields;
    const [token, password] = [fields.text('token'), fields.text('password')];
    // The length is tested first, so a password that is too short never reaches resetPassword. The
    // minlength in the form is checked by the browser alone, which is why the test is repeated
    // here.
    const isSaved = password.length >= shortest && state.resetPassword(token, password);
    const body = isSaved
      ? '<p>Your new password is saved. Please log in with it in the app.</p>'
      : '<p>Your password has not changed. Please ask for a new link in the app.</p>';
    return reply.type('text/html').send(htmlPage('Reset your password', body));
  });
}
