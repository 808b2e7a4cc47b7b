import type { FastifyInstance } from 'fastify';

/** Services beyond the platform, on an origin of their own. */
export function addOutsideServices(app: FastifyInstance) {
  app.get('/ip', async () => ({ ip: '203.0.113.24', city: 'Bengaluru', region: 'Karnataka', country: 'IN' }));
}
