import type { FastifyInstance } from 'fastify'
import { sendFile } from '../http/sendFile'
import { fileAt } from '../pictures/drawings'
import { timeZones } from '../seed/timeZones'
import type { World } from '../world'

const FOLDER = '/paas/s3/object/kelpa-downloads'

/** Files that are the same for everybody. */
export function staticFileService(server: FastifyInstance, world: World) {
  server.get(`${FOLDER}/timezone.json`, () => ({ data: timeZones }))

  server.get(`${FOLDER}/:file`, (request, reply) => sendFile(fileAt(request.url, world), request, reply))
}
