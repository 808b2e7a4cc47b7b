/*
 * Serves small HTML pages on which investors pay for or authorise waiting orders, and clients
 * agree to a mandate or a nominee. A GET shows what is waiting and a POST carries it out. Both
 * look it up afresh from the address, so nothing is remembered between them, and the changes go
 * straight into the shared state.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import type { Exchange } from './data/people';
import { Fields } from './fields';
import { escapeHTML, htmlPage } from './html';
import { grouped } from './money/amounts';
import { needs } from './orders/book';
import { mandateName } from './orders/mandates';
import type { State } from './state';

interface Page {
  Params: { exchange: string; step: 'payment' | 'authorisation' };
}

const words = {
  payment: { title: 'Pay for your orders', button: 'Pay', done: 'Thank you. Your payment has been received.' },
  authorisation: {
    title: 'Authorise your orders',
    button: 'Authorise',
    done: 'Thank you. Your orders are authorised.',
  },
};

/** The exchanges' own pages, on which investors pay for what they have ordered and authorise what they sell. */
export function addExchangePages(outside: FastifyInstance, state: State) {
  // Goes from the code to the registration, its client and that client's orders. A client with the
  // codes NADK0401 and NADK0411 sees under each just the orders placed with it.
  const waitingFor = (request: FastifyRequest<Page>) => {
    const { exchange, step } = request.params;
    const code = new Fields(request.query as Record<string, string>).text('code');
    const registration = state.registrations.find((known) => known.code === code);
    // An unknown code leaves `undefined` here, which matches no client, so the list of orders
    // stays empty.
    const client = state.clients.find(({ id }) => id === registration?.client);
    const orders = client ? state.orders.of([client], exchange.toUpperCase() as Exchange, 'confirming') : [];
    // Registrations are compared as objects, so an order has to hold the very one from the state,
    // not a copy.
    return { client, orders: orders.filter((order) => order.registration === registration && needs(order) === step) };
  };

  outside.get<Page>('/:exchange/:step', async (request, reply) => {
    const { title, button } = words[request.params.step];
    const rows = waitingFor(request).orders.map(
      ({ scheme, unit, quantity }) =>
        `<tr><td>${escapeHTML(scheme.name)}</td><td>${unit === 'amount' ? '₹' : ''}${grouped(quantity)}</td></tr>`,
    );
    // The form names no action, so the browser posts to the same address, with the code still in
    // it.
    const body = rows.length
      ? `<table>${rows.join('')}</table><form method="post"><button>${button}</button></form>`
      : '<p>There is nothing to do here.</p>';
    return reply.type('text/html').send(htmlPage(title, body));
  });

  outside.post<Page>('/:exchange/:step', async (request, reply) => {
    const { title, done } = words[request.params.step];
    const { client, orders } = waitingFor(request);
    for (const order of orders) state.orders.confirm(order);
    // The client is touched only when orders were confirmed; an empty POST leaves it alone.
    if (client && orders.length) state.touch(client);
    return reply.type('text/html').send(htmlPage(title, `<p>${done}</p>`));
  });
}

interface Consent {
  title: string;
  /** What the client agrees to, and what happens then; nothing once that is done. */
  find: (query: Fields) => { text: string; agree: () => void } | undefined;
}

/** BSE's pages on which clients agree to what their distributor has asked for. */
export function addConsentPages(outside: FastifyInstance, { mandates, registrations }: State) {
  // The keys become the last part of the path, as in `/bse/mandate`.
  const pages: Record<string, Consent> = {
    mandate: {
      title: 'Authenticate your mandate',
      find(query) {
        const mandate = mandates.waiting(query.text('id'));
        return (
          mandate && {
            text: `Instalments may be paid from ${mandateName(mandate)}.`,
            agree: () => Object.assign(mandate, { status: 'APPROVED' }),
          }
        );
      },
    },
    nominee: {
      title: 'Verify your nominee',
      find(query) {
        const name = query.text('name');
        const nominees = registrations.find(({ code }) => code === query.text('code'))?.nominees;
        // An unknown code, a registration without nominees and a name not listed all end as -1, so
        // there is nothing to agree to.
        const place = nominees?.indexOf(name) ?? -1;
        // The list holds unconfirmed names, so agreeing removes one: of three, the second is at
        // place 1 and two remain.
        return place < 0
          ? undefined
          : { text: `${name} is to inherit your units.`, agree: () => nominees!.splice(place, 1) };
      },
    },
  };
  for (const [path, { title, find }] of Object.entries(pages)) {
    const consentOf = ({ query }: FastifyRequest) => find(new Fields(query as Record<string, string>));
    const show = (reply: FastifyReply, body: string) => reply.type('text/html').send(htmlPage(title, body));

    outside.get(`/bse/${path}`, async (request, reply) => {
      // Reads the text without calling `agree`, so opening the page changes nothing.
      const text = consentOf(request)?.text;
      const form = `<p>${escapeHTML(text ?? '')}</p><form method="post"><button>I agree</button></form>`;
      return show(reply, text ? form : '<p>There is nothing to do here.</p>');
    });
    outside.post(`/bse/${path}`, async (request, reply) => {
      consentOf(request)?.agree();
      return show(reply, '<p>Thank you. You can go back to the app.</p>');
    });
  }
}
