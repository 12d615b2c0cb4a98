import { BlockList, isIPv4 } from 'node:net'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { Refusal } from './refusals'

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

const localNetwork = new BlockList()
localNetwork.addSubnet('127.0.0.0', 8)
localNetwork.addSubnet('10.0.0.0', 8)
localNetwork.addSubnet('172.16.0.0', 12)
localNetwork.addSubnet('192.168.0.0', 16)

/** Any other page that a developer opens could read what is typed here, passwords included, and change everything. */
function isNearby(origin: string, { hostname }: FastifyRequest) {
  if (!URL.canParse(origin)) return false
  const page = new URL(origin).hostname
  return page === hostname || page === 'localhost' || (isIPv4(page) && localNetwork.check(page))
}

/** Lets pages of other origins nearby read every answer, refusals and pictures included. */
export function allowOtherOrigins(server: FastifyInstance) {
  server.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers
    if (origin && !isNearby(origin, request)) throw new Refusal(7, `The services aren't there for ${origin}.`, 403)
    // Requests come with credentials, for which browsers don't accept "*".
    if (origin) {
      reply.headers({
        'Access-Control-Allow-Origin': origin,
        'Access-Control-Allow-Credentials': 'true',
        // The app goes by the services' clock.
        'Access-Control-Expose-Headers': 'Date',
      })
    }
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
