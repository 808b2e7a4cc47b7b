import type { FastifyInstance } from 'fastify';

import type { Fields } from '../fields';
import { escapeHTML, htmlPage } from '../html';
import { grouped } from '../money/amounts';
import type { State } from '../state';

import { priceOf } from './equity';

type Query = { Querystring: Record<string, string | undefined> };

const hidden = (name: string, value = '') => `<input type="hidden" name="${name}" value="${escapeHTML(value)}">`;

/** The equity partner's own pages: its market, where an account can be opened too, and the exchange's documents. */
export function addEquityPages(outside: FastifyInstance, { equity }: State) {
  const title = 'Stocks';
  outside.get<Query>('/equity/stocks', async ({ query }, reply) => {
    const client = equity.visitor(query.token ?? '');
    const account = client && equity.accountOf(client);
    const rows = account?.holdings.map(
      (asset) => `<tr><td>${escapeHTML(asset.name)}</td><td>₹${priceOf(asset)}</td></tr>`,
    );
    const signUp = `<p>Open your account to trade.</p><form method="post">${hidden('token', query.token)}<button>Open my account</button></form>`;
    const market = `<table>${rows?.join('')}</table><p>The market is closed now.</p>`;
    const known = account?.status === 'UCC Completed' ? market : signUp;
    return reply.type('text/html').send(htmlPage(title, client ? known : '<p>This page has expired.</p>'));
  });
  outside.post('/equity/stocks', async (request, reply) => {
    const client = equity.visitor((request.body as Fields).text('token'));
    if (client) equity.open(client, 'UCC Completed');
    const words = client ? 'Your account is open. You can go back to the app.' : 'This page has expired.';
    return reply.type('text/html').send(htmlPage(title, `<p>${words}</p>`));
  });
  outside.get('/markets/PublicIssues/IPODRHP.aspx', async (_, reply) => {
    const rows = equity.issues.map(({ name }) => `<tr><td>${escapeHTML(name)}</td></tr>`).join('');
    return reply.type('text/html').send(htmlPage('Offer documents', `<table>${rows}</table>`));
  });
}

/** The platform's page on which money goes to the equity partner. */
export function addEquityPayment(platform: FastifyInstance, { equity }: State) {
  const path = '/Vuvodori/ipo/add-payment-wv';
  platform.get<Query>(path, async ({ query }, reply) => {
    const payment = equity.payment(query.orderId ?? '');
    const body = payment
      ? `<p>₹${grouped(payment.amount)} to your trading account</p><form method="post">${hidden('order', query.orderId)}
        <button name="act" value="pay">Pay</button><button name="act" value="cancel">Cancel</button></form>`
      : '<p>There is no such payment.</p>';
    return reply.type('text/html').send(htmlPage('Payment', body));
  });
  platform.post(path, async (request, reply) => {
    const fields = request.body as Fields;
    const payment = equity.payment(fields.text('order'));
    if (payment) payment.isPaid ??= fields.text('act') === 'pay';
    const words = payment?.isPaid ? 'Thank you. The money is in your account.' : 'Nothing was paid.';
    return reply.type('text/html').send(htmlPage('Payment', `<p>${words} You can go back to the app.</p>`));
  });
}
