import type { FastifyInstance } from 'fastify'

const allowedHeaders = [
  'Authorization',
  'Cache-Control',
  'Content-Type',
  'timeZone',
  'timeZoneVal',
  'X-Kelpa-P-Token',
  'X-QV-Account-Type',
  'X-QV-App-Device-Id',
  'X-Requested-With',
].join(', ')

/** Lets pages of other origins read every answer, refusals and pictures included. */
export function allowOtherOrigins(server: FastifyInstance) {
  server.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers
    // Requests come with credentials, for which browsers don't accept "*".
    if (origin) reply.headers({ 'Access-Control-Allow-Origin': origin, 'Access-Control-Allow-Credentials': 'true' })
    reply.header('Vary', 'Origin')

    if (request.method === 'OPTIONS') {
      return reply
        .headers({
          'Access-Control-Allow-Headers': allowedHeaders,
          'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
          'Access-Control-Max-Age': '600',
        })
        .code(204)
        .send()
    }
  })
}
