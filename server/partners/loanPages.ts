import type { FastifyInstance, FastifyRequest } from 'fastify';

import { Fields } from '../fields';
import { htmlPage } from '../html';
import { grouped, typedRupees } from '../money/amounts';
import type { State } from '../state';

const pages = {
  kyc: { title: 'Identity check', button: 'I confirm that this is me', done: 'Thank you. Your credit line is open.' },
  withdraw: { title: 'Withdraw', button: 'Withdraw', done: 'The money will be in your bank account today.' },
  payment: { title: 'Payment', button: 'Pay', done: 'Thank you. Your payment has been received.' },
  limit: { title: 'Manage limit', button: 'Keep this limit', done: 'Your limit stays as it is.' },
};

interface Page {
  Params: { page: keyof typeof pages };
}

/** The lender's own pages. Each opens with a token that the platform has given for it. */
export function addLoanPages(outside: FastifyInstance, state: State) {
  const clientOf = (fields: Fields) => {
    const id = state.loans.useToken(fields.text('ssoToken'));
    return state.clients.find((client) => client.id === id);
  };
  const closed = htmlPage('Please come again', '<p>This page has expired. Open it anew in the app.</p>');

  outside.get('/loans/:page', async (request: FastifyRequest<Page>, reply) => {
    const client = clientOf(new Fields(request.query as Record<string, string>));
    const { title, button } = pages[request.params.page];
    const line = client && state.loans.lineOf(client);
    const takesAmount = ['withdraw', 'payment'].includes(request.params.page);
    const body =
      client &&
      `${line ? `<p>Available credit <b>₹${grouped(line.limit - line.drawn)}</b></p>` : ''}
      <form method="post"><input type="hidden" name="ssoToken" value="${state.loans.tokenFor(client)}">
      ${takesAmount ? '<label for="amount">Amount in rupees</label><input id="amount" name="amount" inputmode="numeric" required>' : ''}
      <button>${button}</button></form>`;
    return reply.type('text/html').send(body ? htmlPage(title, body) : closed);
  });

  outside.post('/loans/:page', async (request: FastifyRequest<Page>, reply) => {
    const fields = request.body as Fields;
    const client = clientOf(fields);
    const { page } = request.params;
    if (!client) return reply.type('text/html').send(closed);
    if (page === 'kyc') state.loans.check(client);
    const kind = { withdraw: 'Withdrawal', payment: 'Payment' } as const;
    const isDone =
      !(page in kind) || state.loans.move(client, kind[page as keyof typeof kind], typedRupees(fields.text('amount')));
    if (isDone) state.touch(client);
    const text = isDone ? pages[page].done : 'Please enter whole rupees within your credit line.';
    return reply.type('text/html').send(htmlPage(pages[page].title, `<p>${text}</p>`));
  });
}
