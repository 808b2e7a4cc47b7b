/*
 * Registers the HTTP routes of an identity check and leaves the decisions to state.kyc, whose
 * onboardings, files and captchas the routes share. Before a handler runs, the server's preHandler
 * hook replaces the body with a Fields object and holds it against what the route takes; the casts
 * in the handlers rest on that. The JSON routes unpack the record and hand it on. The DigiLocker
 * and signing pages instead set a flag on an onboarding and send the browser back to the address
 * stored there.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { Fields } from '../fields';
import { htmlPage } from '../html';
import type { State } from '../state';
import { file, form, json, mobile, nothing, oneOf, optional, record, text, type Body } from '../takes';

import { section, task } from './forms';
import { samplePapers } from './papers';
import { Refusal } from './provider';

/**
 * The form names no action, so the browser posts to the address that showed it. That is why the
 * pages below have a GET and a POST on the same path.
 */
const button = (text: string, words: string) => `<p>${words}</p><form method="post"><button>${text}</button></form>`;

const takes = (body: Body) => ({
  config: {
    door: {
      takes: body,
      // The preHandler hook calls this when the fields do not fit and no fault set for the place
      // answers first. It throws, so the hook's own reply.send is not reached and the route's
      // handler does not run.
      refuse: (msg: string) => {
        throw new Refusal(422, msg);
      },
    },
  },
});

const credentials = { username: text, password: text };

const person = { name: text, email: text, username: text, phone: mobile, channelEmail: text, redirectUrl: text };

const captchaPicture = (text: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="250" height="120"><rect width="250" height="120" fill="#e8edf2"/>
  <path d="M0 80 Q60 20 125 70 T250 40" fill="none" stroke="#9aa5b1" stroke-width="3"/>
  <text x="125" y="75" text-anchor="middle" font-family="monospace" font-size="44" letter-spacing="10" fill="#334e68">${text}</text></svg>`;

/** Whoever checks identities: its interface, the pages on which investors allow and sign, and papers to try it with. */
export function addKycProvider(outside: FastifyInstance, state: State) {
  const { kyc } = state;
  const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;
  // Gives a shallow copy of a JSON record. It does not suit a form: those fields are ordered
  // pairs, which Object.entries would key by 0, 1, 2, so the upload route reads its Fields
  // directly.
  const sentBy = ({ body }: FastifyRequest) =>
    Object.fromEntries(Object.entries((body as Fields).sent)) as Record<string, unknown>;
  const accessOf = ({ headers }: FastifyRequest) => headers.authorization ?? '';

  outside.post('/api/channels/login', takes(json(credentials)), async (request) => kyc.logInChannel(sentBy(request)));
  outside.post<{ Params: { channel: string } }>(
    '/api/channels/:channel/onboardings',
    takes(json(person)),
    async (request) => kyc.begin(accessOf(request), request.params.channel, sentBy(request)),
  );
  outside.post(
    '/api/onboardings/login',
    takes(json({ ...credentials, platform: oneOf('1'), signzyCaptchaResponse: optional(record({ id: text, text })) })),
    async (request) => kyc.logInInvestor(sentBy(request)),
  );
  outside.post('/api/onboardings/updateForm', takes(section), async (request) => {
    const fields = sentBy(request);
    // The investor is looked up first, from the authorization header and the merchantId in the
    // body; if that throws, nothing is saved.
    return kyc.save(kyc.investor(accessOf(request), fields.merchantId), fields);
  });
  outside.post('/api/onboardings/execute', takes(task), async (request) => {
    const { merchantId, inputData } = sentBy(request);
    const investor = kyc.investor(accessOf(request), merchantId);
    return kyc.execute(investor, inputData as Record<string, unknown>, originOf(request));
  });

  outside.post('/organs/captchax/captchas', takes(nothing), async (request) => {
    const { id } = kyc.newCaptcha();
    return { id, fileURL: `${originOf(request)}/captchas/${id}` };
  });
  outside.get<{ Querystring: Record<string, string> }>(
    '/organs/captchax/captchas',
    takes(form({ 'filter[where][id]': text, 'filter[where][text]': text })),
    async ({ query }) => kyc.checkCaptcha(query['filter[where][id]'], query['filter[where][text]']),
  );
  outside.get<{ Params: { id: string } }>('/captchas/:id', async ({ params }, reply) =>
    reply.type('image/svg+xml').send(captchaPicture(kyc.captchas.get(params.id) ?? '')),
  );

  outside.post('/api/files/upload', takes(form({ ttl: oneOf('1 year'), file: file() })), async (request) => {
    const fields = request.body as Fields;
    const { filename, mimetype } = fields.file('file')!;
    // The running number keeps equal file names apart: two uploads of pan.jpg get /files/1/pan.jpg
    // and /files/2/pan.jpg. This holds as long as entries are not removed from the map. The whole
    // address is the key under which sectionFault finds the kind, so a form must send it back
    // unchanged; the content itself is not kept here.
    const directURL = `${originOf(request)}/files/${kyc.files.size + 1}/${filename}`;
    kyc.files.set(directURL, mimetype);
    return { file: { directURL } };
  });

  outside.get('/digilocker/:page', async (_, reply) =>
    reply
      .type('text/html')
      .send(htmlPage('DigiLocker', button('Allow', 'Let the identity check read your e-Aadhaar?'))),
  );
  outside.post<{ Params: { page: string } }>('/digilocker/:page', async ({ params }, reply) => {
    // The GET shows its button for whatever page is in the address; the check happens here. An
    // onboarding without a digiLocker is passed over, and a page that none of them holds gets the
    // 404.
    const digiLocker = kyc.onboardings.find((known) => known.digiLocker?.page === params.page)?.digiLocker;
    if (!digiLocker) throw new Refusal(404, 'This page no longer counts.');
    digiLocker.isAllowed = true;
    // Status 303 makes the browser fetch the next address with GET. With 307 it would repeat the
    // POST, which the closing pages below do not take.
    return reply.redirect(digiLocker.back, 303);
  });

  outside.get('/esign/:page', async (_, reply) =>
    reply
      .type('text/html')
      .send(htmlPage('Sign with Aadhaar', button('Sign', 'Your contract is ready. Sign it with your Aadhaar.'))),
  );
  outside.post<{ Params: { page: string } }>('/esign/:page', async ({ params }, reply) => {
    const contract = kyc.onboardings.find((known) => known.contract?.page === params.page)?.contract;
    if (!contract) throw new Refusal(404, 'This page no longer counts.');
    // sectionFault refuses the esign section until this is set, so signing has to come before that
    // section is sent.
    contract.isSigned = true;
    return reply.redirect(contract.back, 303);
  });

  const thanks = '<p>Thank you. The app goes on in a moment.</p>';
  for (const path of ['/digilocker-auth-complete', '/goToAppForESignPDF']) {
    outside.get(path, async (_, reply) => reply.type('text/html').send(htmlPage('Done', thanks)));
  }

  // Papers to photograph or to save and pick: nobody should try the app with their own.
  outside.get('/papers', async (_, reply) => {
    const people = state.clients.map(
      (client) =>
        `<h2>${client.name}</h2><p>${Object.keys(samplePapers)
          .map((paper) => `<a href="/papers/${client.id}/${paper}.svg" download>${paper}</a>`)
          .join(' · ')}</p>`,
    );
    return reply.type('text/html').send(htmlPage('Sample papers', people.join('')));
  });
  outside.get<{ Params: { client: string; paper: string } }>(
    '/papers/:client/:paper.svg',
    async ({ params }, reply) => {
      const client = state.clients.find(({ id }) => id === params.client);
      // The parameter ends before the dot, so it holds the bare key of samplePapers, as the links
      // on the list page are built.
      const draw = samplePapers[params.paper];
      if (!client || !draw) throw new Refusal(404, 'There is no such paper.');
      return reply.type('image/svg+xml').send(draw(client));
    },
  );
}
