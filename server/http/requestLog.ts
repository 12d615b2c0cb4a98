import type { FastifyInstance, FastifyRequest } from 'fastify'
import { decryptPassword } from '../passwords'
import { splitAddress } from './addresses'

export interface LoggedRequest {
  number: number
  /** Milliseconds since 1970. */
  time: number
  /** "main", "account", "user", "bio", "activity" or "static". */
  base: string
  method: string
  path: string
  query: unknown
  headers: FastifyRequest['headers']
  body?: unknown
  /** What the encrypted passwords of the body say. */
  passwords?: Record<string, string | undefined>
  account?: string
  status?: number
  /** The app gave up before the answer was out. */
  aborted: boolean
}

declare module 'fastify' {
  interface FastifyRequest {
    logged?: LoggedRequest
  }
}

/** Keeps every request to the services in order of arrival, for tests to look at. */
export function logRequests(server: FastifyInstance, log: LoggedRequest[]) {
  let count = 0

  server.addHook('onRequest', async (request, reply) => {
    const { base, path } = splitAddress(request.url)
    if (!base) return

    const entry: LoggedRequest = {
      number: ++count,
      time: Date.now(),
      base,
      method: request.method,
      path,
      query: request.query,
      headers: request.headers,
      aborted: false,
    }
    request.logged = entry
    log.push(entry)
    reply.raw.on('close', () => {
      entry.aborted = !reply.raw.writableFinished
      entry.account = request.account?.user.id
      if (!entry.aborted) entry.status = reply.statusCode
    })
  })

  server.addHook('preHandler', async ({ logged, body }) => {
    if (!logged) return
    logged.body = body
    logged.passwords = passwordsIn(body)
  })
}

function passwordsIn(body: unknown) {
  const fields = Object.entries(body ?? {}).filter(([name]) => /password$/i.test(name))
  return fields.length ? Object.fromEntries(fields.map(([name, value]) => [name, decryptPassword(value)])) : undefined
}
