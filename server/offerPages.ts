/*
 * Serves an order page and a folio page for a new fund, both found by the offer and client in the
 * query. The order page changes nothing. The folio page shows a button, and pressing it posts to
 * the route that records the folio in the shared state. A query that fits no offer or client gets
 * the same refusal from each route.
 */
import type { FastifyInstance } from 'fastify';

import { offers } from './data/offers';
import { Fields } from './fields';
import { escapeHTML, htmlPage } from './html';
import type { State } from './state';

/** The pages of new funds, which the app shows in a frame. */
export function addOfferPages(outside: FastifyInstance, state: State) {
  // Gives something falsy unless both offer and client are found, so callers need a single test.
  // The folio key joins both ids, so one client's folios for two offers stay apart.
  const read = (query: unknown) => {
    const fields = new Fields(query as Record<string, string>);
    const offer = offers.find(({ id }) => id === fields.text('offer'));
    const client = state.client(fields.number('arn'), fields.text('client'));
    return offer && client && { offer, client, folio: `${offer.id} ${client.id}` };
  };
  const unknown = htmlPage('New fund offer', '<p>This offer is not open to you.</p>');

  outside.get('/offers/order', async ({ query }, reply) => {
    const asked = read(query);
    const page =
      asked &&
      htmlPage(
        asked.offer.name,
        `<p>A new fund of ${escapeHTML(asked.offer.fundHouse)}. Units cost ₹10 until it opens.</p>
        <p>${escapeHTML(asked.client.name)}, your distributor will call you about your order.</p>`,
      );
    return reply.type('text/html').send(page || unknown);
  });

  // The form names no action, so the browser posts to this same address with its query, where the
  // next route reads offer and client again.
  outside.get('/offers/folio', async ({ query }, reply) => {
    const asked = read(query);
    const page =
      asked &&
      htmlPage(
        `Folio with ${asked.offer.fundHouse}`,
        `<p>It will be opened in the name of ${escapeHTML(asked.client.name)}.</p>
        <form method="post"><button>Create</button></form>`,
      );
    return reply.type('text/html').send(page || unknown);
  });

  outside.post('/offers/folio', async ({ query }, reply) => {
    const asked = read(query);
    // Must come before the folio is recorded, since asked has no key to record without an offer
    // and a client.
    if (!asked) return reply.type('text/html').send(unknown);
    state.offerFolios.add(asked.folio);
    return reply.type('text/html').send(htmlPage(`Folio with ${asked.offer.fundHouse}`, '<p>Your folio is ready.</p>'));
  });
}
