import { setTimeout as wait } from 'node:timers/promises'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { matchesPath, splitAddress } from './addresses'

/** What goes wrong with the next requests to a path. With a delay alone they get their right answer late. */
export interface Fault {
  method?: string
  /** Without the service's prefix; "*" at its end stands for everything below. "/services/*" is every service. */
  path: string
  /** How many more requests it hits. */
  times?: number
  status?: number
  body?: unknown
  delayMs?: number
  hang?: boolean
  drop?: boolean
}

declare module 'fastify' {
  interface FastifyRequest {
    fault?: Fault
  }
}

export function injectFaults(server: FastifyInstance, faults: Fault[]) {
  // Runs before anything is changed: a failed write has no effect.
  server.addHook('preHandler', async (request, reply) => {
    const fault = takeFault(faults, request)
    if (!fault) return
    request.fault = fault

    if (fault.hang) return new Promise(() => {})
    if (fault.drop) {
      reply.hijack()
      // Browsers send a request again by themselves when the connection ends without a word.
      request.raw.socket.end('lost')
      return
    }
    if (fault.status) return reply.code(fault.status).type('application/json').send(textOf(fault.body))
  })

  server.addHook('onSend', async request => {
    if (request.fault?.delayMs) await wait(request.fault.delayMs)
  })
}

const textOf = (body: unknown = {}) => (typeof body === 'string' ? body : JSON.stringify(body))

function takeFault(faults: Fault[], { method, url }: FastifyRequest) {
  const { path } = splitAddress(url)
  const fault = faults.find(
    fault =>
      (!fault.method || fault.method.toUpperCase() === method) &&
      (matchesPath(fault.path, path) || matchesPath(fault.path, url)),
  )
  if (!fault) return undefined

  fault.times = (fault.times ?? 1) - 1
  if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1)
  return fault
}
