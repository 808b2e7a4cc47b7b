/*
 * Adds three routes that serve HTML for drawing money from a client's instant folio and for
 * listing what went in and out of it. Each request finds its client and folio anew from the
 * address, so the routes share nothing but the state. A withdrawal redeems from the portfolio and
 * then touches the client, which tells phones that their figures are out of date.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { Fields } from './fields';
import { htmlPage } from './html';
import { grouped, typedRupees } from './money/amounts';
import { isOutFlow } from './money/portfolio';
import type { State } from './state';

/** The withdrawal service's own pages, which the app shows in a frame. */
export function addVendrelPages(outside: FastifyInstance, state: State) {
  // Gives undefined both for an unknown client and for one without an instant folio; the routes
  // answer either with the same page.
  const accountOf = (request: FastifyRequest) => {
    const query = new Fields(request.query as Record<string, string>);
    const client = state.client(query.number('arn'), query.text('client'));
    const folio = client && state.instantFolioOf(client);
    if (!folio) return undefined;
    // A function, not a value, because a withdrawal needs the balance before and after it redeems.
    const balance = () => state.portfolio.holding(folio).value;
    const link = (page: string, text: string) =>
      `<p><a href="/vendrel/${page}?arn=${client.distributor}&amp;client=${client.id}">${text}</a></p>`;
    return { client, folio, balance, link };
  };
  const unknown = htmlPage('Vendrel', '<p>This folio is not part of Vendrel.</p>');

  outside.get('/vendrel/withdraw', async (request, reply) => {
    const account = accountOf(request);
    // The form names no action, so the browser posts to the current address, and its arn and
    // client reach the POST route too.
    const page =
      account &&
      htmlPage(
        'Withdraw to your bank',
        `<p>Available balance <b>₹${grouped(account.balance())}</b></p>
        <form method="post"><label for="amount">Amount in rupees</label>
        <input id="amount" name="amount" inputmode="numeric" required><button>Withdraw</button></form>
        ${account.link('passbook', 'Passbook')}`,
      );
    return reply.type('text/html').send(page ?? unknown);
  });

  outside.post('/vendrel/withdraw', async (request, reply) => {
    const account = accountOf(request);
    if (!account) return reply.type('text/html').send(unknown);
    const amount = typedRupees((request.body as Fields).text('amount'));
    // Zero, negative amounts and fractions fail here. With a balance of 500, 500 passes and 501
    // does not.
    const isPossible = Number.isInteger(amount) && amount > 0 && account.balance().gte(amount);
    if (isPossible) {
      state.portfolio.redeem(account.folio, amount);
      state.touch(account.client);
    }
    const outcome = isPossible
      ? `<p>₹${grouped(amount)} will be in your bank account within minutes.</p>`
      : '<p>Please enter whole rupees, no more than your balance.</p>';
    const balance = `<p>Available balance <b>₹${grouped(account.balance())}</b></p>`;
    return reply
      .type('text/html')
      .send(htmlPage('Withdraw to your bank', outcome + balance + account.link('passbook', 'Passbook')));
  });

  outside.get('/vendrel/passbook', async (request, reply) => {
    const account = accountOf(request);
    // The newest entry of the list comes first. Reversing works on the array that map has just
    // made, so the folio keeps its own order.
    const rows = account?.folio.transactions
      .map((transaction) => {
        const sign = isOutFlow(transaction) ? '−' : '+';
        const { date, amount } = transaction;
        return `<tr><td>${date.format('DD MMM YYYY')}</td><td>${sign} ₹${grouped(amount)}</td></tr>`;
      })
      .reverse();
    // Rows are undefined only when the account is, so the assertion holds behind this check.
    const page =
      account && htmlPage('Passbook', `<table>${rows!.join('')}</table>${account.link('withdraw', 'Withdraw')}`);
    return reply.type('text/html').send(page ?? unknown);
  });
}
