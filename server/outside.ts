/*
 * Serves a fixed answer about the visitor's place and three simple pension pages, standing in for
 * services outside the platform. Each page shows a form and thanks whoever sends it; the values
 * sent are neither read nor kept.
 */
import type { FastifyInstance } from 'fastify';

import { refused } from './endpoint';
import { htmlPage } from './html';
import { nothing } from './takes';

/**
 * One text serves as label, id and name, so the texts within a page must differ.
 */
const field = (name: string) => `<label for="${name}">${name}</label><input id="${name}" name="${name}" required>`;

const npsPages: Record<string, [title: string, ...fields: string[]]> = {
  registration: ['Open your pension account', 'PAN', 'Mobile number'],
  contribution: ['Add to your pension', 'PRAN', 'Amount in rupees'],
  sip: ['Save for your pension every month', 'PRAN', 'Monthly amount in rupees'],
};

function addNpsPages(app: FastifyInstance) {
  for (const [path, [title, ...fields]] of Object.entries(npsPages)) {
    // The form names no action, so the browser posts to the address of the page itself; both
    // routes therefore share one path.
    const form = `<form method="post">${fields.map(field).join('')}<button>Continue</button></form>`;
    app.get(`/nps/${path}`, async (_, reply) => reply.type('text/html').send(htmlPage(title, form)));
    app.post(`/nps/${path}`, async (_, reply) =>
      reply.type('text/html').send(htmlPage(title, '<p>Thank you. You will hear from us by mail.</p>')),
    );
  }
}

/** Services beyond the platform, on an origin of their own. */
export function addOutsideServices(app: FastifyInstance) {
  app.get('/ip', { config: { door: { takes: nothing, refuse: refused } } }, async () => ({
    ip: '203.0.113.24',
    city: 'Bengaluru',
    region: 'Karnataka',
    country: 'IN',
  }));
  addNpsPages(app);
}
