import type { FastifyInstance } from 'fastify';

/** Services beyond the platform. They have an origin of their own, so a browser asks them for leave first. */
export function addOutsideServices(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', '*');
    if (request.method !== 'OPTIONS') return;
    return reply
      .header('access-control-allow-methods', 'GET, POST')
      .header('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
      .code(204)
      .send();
  });

  app.get('/ip', async () => ({ ip: '203.0.113.24', city: 'Bengaluru', region: 'Karnataka', country: 'IN' }));
}
