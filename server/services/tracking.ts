import type { FastifyInstance } from 'fastify'

/** Takes usage events; the request log shows what arrived. */
export function trackingService(server: FastifyInstance) {
  server.post('/infra/v1/tags/mobile/event', () => ({}))
  server.post('/infra/v1/tags/mobile/batch', () => ({}))
}
