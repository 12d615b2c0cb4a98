import { existsSync } from 'node:fs'
import { join } from 'node:path'
import fastifyStatic from '@fastify/static'
import type { FastifyInstance } from 'fastify'

/** Nothing in these is a page of the app, also when a browser asks for a script that went with the last release. */
const OTHER_FOLDERS = /^\/(services|pages|media|_test|_expo|assets)(\/|$)/
/** A changed file gets another name. */
const HASHED = /[.-][0-9a-f]{32}\.\w+(\.br|\.gz)?$/

/** Serves a built web app; its pages all start from index.html. */
export function serveWebApp(server: FastifyInstance, buildDir: string) {
  if (!existsSync(join(buildDir, 'index.html'))) throw new Error(`There is no web app in ${buildDir}.`)

  server.register(fastifyStatic, {
    root: buildDir,
    wildcard: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => {
      reply.setHeader('Cache-Control', `public, max-age=${HASHED.test(path) ? '31536000, immutable' : 0}`)
    },
  })
  server.get('/*', (request, reply) => {
    if (OTHER_FOLDERS.test(request.url)) return reply.callNotFound()
    return reply.sendFile('index.html')
  })
}
