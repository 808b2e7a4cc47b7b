import multipart from '@fastify/multipart';
import fastify, { type FastifyInstance, type FastifyRequest } from 'fastify';

import type { Door } from './endpoint';
import type { Fault, Faults } from './faults';
import { Fields, readFields } from './fields';
import { spoil } from './spoil';

export interface RecordedRequest {
  method: string;
  path: string;
  headers: Record<string, string | string[] | undefined>;
  /** A form's fields as ordered pairs, or the JSON record. */
  fields: Fields['sent'];
}

declare module 'fastify' {
  interface FastifyContextConfig {
    door?: Door;
  }
}

export const pathOf = (request: FastifyRequest) => request.url.split('?')[0];

/** What a partner is asked to do at an address that serves several tasks. */
function taskOf(fields: Fields) {
  const [input] = fields.all('inputData') as Record<string, unknown>[];
  return String(input?.task ?? input?.service ?? (fields.text('type') || fields.text('save')));
}

/**
 * An HTTP server that keeps a record of what it is asked and meets the faults set for it. It turns away what an
 * endpoint does not take, and tells which field is to blame.
 */
export function createServer(faults: Faults, requests: RecordedRequest[], blame: (line: string) => void) {
  const app = fastify({ forceCloseConnections: true, bodyLimit: 25_000_000 });
  const met = new WeakMap<FastifyRequest, Fault>();
  const places = new WeakMap<FastifyRequest, string>();

  app.register(multipart, { limits: { fileSize: 25_000_000 } });
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : {});
    } catch {
      done(Object.assign(new Error('The body is not JSON.'), { statusCode: 400 }));
    }
  });
  app.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) =>
    done(null, [...new URLSearchParams(String(body))]),
  );

  // Pages of other origins ask too: the app asks the outside services, and the bundler's page asks the platform.
  app.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', '*');
    if (request.method !== 'OPTIONS') return;
    return reply
      .header('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE')
      .header('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
      .code(204)
      .send();
  });

  app.addHook('preHandler', async (request, reply) => {
    const path = pathOf(request);
    const fields = await readFields(request);
    request.body = fields;
    const isFile = request.is404 && request.method === 'GET';
    if (!isFile) requests.push({ method: request.method, path, headers: request.headers, fields: fields.sent });

    const { door } = request.routeOptions.config;
    const mistake = door?.takes(fields);
    if (mistake) blame(`${request.method} ${path}: ${mistake}`);

    const place = faults.placeOf(path, taskOf(fields));
    places.set(request, place);
    const fault = faults.take(place, isFile);
    if (fault) met.set(request, fault);
    const answer = fault && faults.answer(fault);
    if (answer) return reply.code(answer.code).send(answer.body);
    if (mistake) return reply.send(door!.refuse(`The platform cannot read this request: ${mistake}.`));
  });

  app.addHook('onSend', async (request, reply, payload) => {
    // A browser asks first whether it may ask.
    if (request.method === 'OPTIONS') return payload;
    const fault = met.get(request);
    await faults.wait(places.get(request) ?? pathOf(request), fault);
    // On a busy machine the one that is there by itself is seconds old.
    reply.header('date', new Date().toUTCString());
    if (fault?.drop) {
      // A browser repeats by itself a request whose connection closed before any answer; half an answer it reports.
      reply.raw.writeHead(200, { 'content-type': 'application/json', 'content-length': 2 });
      reply.raw.write('{');
      reply.raw.socket?.end();
      reply.hijack();
    }
    const isReply = typeof payload === 'string' && String(reply.getHeader('content-type')).includes('json');
    return fault?.spoil && isReply ? spoil(payload, fault.spoil) : payload;
  });
  return app;
}

export class PortTaken extends Error {
  constructor(readonly port: number) {
    super(`Port ${port} is taken.`);
  }
}

/** Opens a port, 0 for any free one, to this machine or to the whole network, and returns its number. */
export async function listen(app: FastifyInstance, port: number, isForNetwork: boolean) {
  const open = (host: string) => app.listen({ host, port });
  try {
    await open(isForNetwork ? '::' : 'localhost').catch((error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') throw error;
      return open(isForNetwork ? '0.0.0.0' : '127.0.0.1');
    });
  } catch (error) {
    throw (error as NodeJS.ErrnoException).code === 'EADDRINUSE' ? new PortTaken(port) : error;
  }
  const address = app.server.address();
  return typeof address === 'object' && address ? address.port : port;
}
