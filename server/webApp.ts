import { existsSync } from 'node:fs'
import { join } from 'node:path'
import fastifyStatic from '@fastify/static'
import type { FastifyInstance } from 'fastify'

const OWN_FOLDERS = /^\/(services|pages|media|_test)(\/|$)/

/** Serves a built web app; its pages all start from index.html. */
export function serveWebApp(server: FastifyInstance, buildDir: string) {
  if (!existsSync(join(buildDir, 'index.html'))) throw new Error(`There is no web app in ${buildDir}.`)

  server.register(fastifyStatic, { root: buildDir, wildcard: false })
  server.get('/*', (request, reply) => {
    if (OWN_FOLDERS.test(request.url)) return reply.callNotFound()
    return reply.sendFile('index.html')
  })
}
