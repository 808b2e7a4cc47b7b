import './zone';

import { extname } from 'node:path';

import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify';

import { version as packageVersion } from '../package.json';
import { readBrand, schemeOf } from '../scripts/brands.cjs';

import { refused, type Endpoint } from './endpoint';
import { addConsentPages, addExchangePages } from './exchangePages';
import { Faults } from './faults';
import type { Fields } from './fields';
import { createServer, listen, pathOf, type RecordedRequest } from './listen';
import { loginRecord } from './loginRecord';
import { addKycProvider } from './kyc/routes';
import { addMailPage } from './onboarding/mailPage';
import { addOfferPages } from './offerPages';
import { addOutsideServices } from './outside';
import { addEquityPages, addEquityPayment } from './partners/equityPages';
import { addLendingPages } from './partners/lendingPages';
import { addResetPage } from './resetPage';
import { pictureAt } from './pictures';
import { addReportDocuments } from './reportDocuments';
import { addResearchPages } from './researchPages';
import { addLoanPages } from './partners/loanPages';
import { addPartnerPages } from './partners/partnerPages';
import { endpoints } from './routes';
import { State } from './state';
import { addVendrelPages } from './vendrelPages';
import { sendFile, WebApp } from './webApp';

export { PortTaken } from './listen';

export interface ServerOptions {
  /** 0, the default, takes any free port. */
  port?: number;
  /** The default is the next port but one, or any free one. */
  outsidePort?: number;
  /** Lets phones and everybody else in the network in, not this machine alone. */
  isForNetwork?: boolean;
  /** The folder of the built web app. */
  webApp?: string;
  /** The brand that the web app shows, when not its own. The sample families are its distributor's. */
  brand?: string;
  /** The app version that the platform calls current. */
  version?: string;
  log?: (line: string) => void;
}

export interface PlatformServer {
  url: string;
  outsideURL: string;
  faults: Faults;
  /** What the app has asked of the platform and of the outside services, in order. */
  requests: RecordedRequest[];
  /**
   * What the app has sent that no endpoint takes: a field that is missing, unknown or of another type. Journeys fail
   * at their end while there is a line; one that means to send such a thing takes its line out.
   */
  mistakes: string[];
  state: State;
  /** A link that signs this client in without a password, in a distributor's own app. The common app takes none. */
  signInLink(userName: string, brand?: string): string;
  close(): Promise<void>;
}

/** Starts a platform of its own, with fresh sample data, and the services that lie outside it. */
export async function startServer(options: ServerOptions = {}): Promise<PlatformServer> {
  const { port = 0, outsidePort = port && port + 2, isForNetwork = false } = options;
  const { brand, version = packageVersion, log = () => {} } = options;
  const faults = new Faults();
  const requests: RecordedRequest[] = [];
  const state = new State(version);
  if (brand) state.belongTo(readBrand(brand));
  const webApp = options.webApp ? new WebApp(options.webApp) : undefined;
  const mistakes: string[] = [];
  const blame = (line: string) => {
    log(line);
    // What a spoiled reply has made the app send is no mistake of its own.
    if (!faults.all) mistakes.push(line);
  };
  const platform = createServer(faults, requests, blame);
  const outside = createServer(faults, requests, blame);
  let outsideURL = '';

  const outsideFor = (request: FastifyRequest) => outsideURL.replace('localhost', request.hostname);

  const answer = (endpoint: Endpoint) => async (request: FastifyRequest, reply: FastifyReply) => {
    if (state.phones.isTurnedAway(pathOf(request), request, reply))
      return reply.code(401).send(refused('Please sign in again.'));
    const result = await endpoint({
      fields: request.body as Fields,
      state,
      platform: `${request.protocol}://${request.host}`,
      outside: outsideFor(request),
      log,
    });
    state.phones.note(pathOf(request), result, request, reply);
    return result;
  };
  for (const [name, route] of Object.entries(endpoints)) {
    const [url, method = 'POST'] = name.split(' ').reverse();
    platform.route({ method, url, config: { door: route }, handler: answer(route.answer) });
  }

  platform.setNotFoundHandler(async (request, reply) => {
    const path = pathOf(request);
    if (request.method === 'GET') {
      const file = pictureAt(path) ?? (await webApp?.file(path));
      if (file) return sendFile(request, reply, path, file);
      const facts = { 'outside-services': outsideFor(request), ...(brand && { 'build-brand': brand }) };
      const isRoot = path === '/';
      const page = (isRoot || request.headers.accept?.includes('text/html')) && (await webApp?.page(facts));
      if (page) return sendFile(request, reply, '/index.html', page);
      if (isRoot) return { status: 1, msg: 'The platform is running.' };
    }
    if (!extname(path)) log(`Unknown address: ${request.method} ${path}`);
    return reply.code(404).send(refused(`The platform has no ${path}.`));
  });
  platform.setErrorHandler<FastifyError>((error, request, reply) => {
    log(`${request.method} ${pathOf(request)} failed: ${error.stack}`);
    return reply.code(error.statusCode ?? 500).send(refused('The platform could not answer.'));
  });
  addResetPage(platform, state);
  addMailPage(platform, state);
  addOutsideServices(outside);
  addVendrelPages(outside, state);
  addExchangePages(outside, state);
  addConsentPages(outside, state);
  addLoanPages(outside, state);
  addPartnerPages(outside, state);
  addKycProvider(outside, state);
  addOfferPages(outside, state);
  addLendingPages(outside, state);
  addEquityPages(outside, state);
  addEquityPayment(platform, state);
  addReportDocuments(outside, state);
  addResearchPages(outside);

  const close = async () => {
    faults.end();
    await Promise.all([platform.close(), outside.close()]);
  };
  try {
    const url = `http://localhost:${await listen(platform, port, isForNetwork)}`;
    outsideURL = `http://localhost:${await listen(outside, outsidePort, isForNetwork)}`;
    const signInLink = (userName: string, ownBrand = 'kaveri') => {
      const client = state.account(userName);
      if (!client) throw new Error(`No client has the user name ${userName}.`);
      const record = { ...loginRecord(client, state, url), link_token: state.linkToken(client) };
      return `${schemeOf(readBrand(ownBrand))}://signin?loginData=${Buffer.from(JSON.stringify(record)).toString('base64')}`;
    };
    return { url, outsideURL, faults, requests, mistakes, state, signInLink, close };
  } catch (error) {
    await close();
    throw error;
  }
}
