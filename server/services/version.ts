import type { FastifyInstance } from 'fastify'
import type { World } from '../world'

/** The newest version in the app stores; another one than the app's own marks an update. */
export function versionService(server: FastifyInstance, world: World) {
  server.get('/kelpa/v1/version/newest', () => world.version)
}
