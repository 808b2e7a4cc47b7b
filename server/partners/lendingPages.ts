import type { FastifyInstance } from 'fastify';

import { lendingMaster } from '../data/lending';
import type { Fields } from '../fields';
import { escapeHTML, htmlPage } from '../html';
import { grouped } from '../money/amounts';
import type { State } from '../state';

type Query = { Querystring: Record<string, string | undefined> };

const hidden = (name: string, value = '') => `<input type="hidden" name="${name}" value="${escapeHTML(value)}">`;

/** The lending partner's own pages: paying into the wallet, and the yes that the law asks for. */
export function addLendingPages(outside: FastifyInstance, { lending }: State) {
  const { header, detail } = lendingMaster.duzozeInfo.fmppDetails;
  outside.get('/lending/about', async (_, reply) =>
    reply.type('text/html').send(htmlPage(header, `<p>${detail.replaceAll('\n', '<br>')}</p>`)),
  );

  outside.get<Query>('/lending/payment', async ({ query }, reply) => {
    const payment = lending.payment(query.order ?? '');
    const body = payment
      ? `<p>₹${grouped(payment.amount)} to your lending wallet</p><form method="post">${hidden('order', query.order)}
        <button name="act" value="pay">Pay</button><button name="act" value="cancel">Cancel</button></form>`
      : '<p>There is no such payment.</p>';
    return reply.type('text/html').send(htmlPage('Payment', body));
  });

  outside.post('/lending/payment', async (request, reply) => {
    const fields = request.body as Fields;
    const payment = lending.payment(fields.text('order'));
    if (payment) payment.isPaid ??= fields.text('act') === 'pay';
    const words = payment?.isPaid ? 'Thank you. The money is in your wallet.' : 'Nothing was paid.';
    return reply.type('text/html').send(htmlPage('Payment', `<p>${words} You can go back to the app.</p>`));
  });

  const title = 'Grant of Authorization';
  outside.get<Query>('/lending/authorisation', async ({ query }, reply) => {
    const body = `<p>I authorise the partner to lend my money, and know that borrowers may fail to pay.</p>
      <form method="post">${hidden('token', query.token)}<button>I agree</button></form>`;
    return reply.type('text/html').send(htmlPage(title, body));
  });

  outside.post('/lending/authorisation', async (request, reply) => {
    const isConfirmed = lending.confirm((request.body as Fields).text('token'));
    const words = isConfirmed ? 'Thank you. You can lend now, in the app.' : 'This mail no longer counts.';
    return reply.type('text/html').send(htmlPage(title, `<p>${words}</p>`));
  });
}
