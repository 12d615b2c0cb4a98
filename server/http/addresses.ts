import type { FastifyInstance } from 'fastify'

/**
 * Stands for this server's own origin in everything it stores. Each answer names the origin under which the
 * request came in, so that links and pictures work on localhost as well as for a phone in the same network.
 */
export const HERE = 'http://here.invalid'

/** "/services/main/kelpa/v2/feeds" is the path "/kelpa/v2/feeds" of the base "main"; pages and pictures have none. */
export function splitAddress(address: string) {
  const path = address.split('?')[0] ?? ''
  const [, base = '', rest = ''] = path.match(/^\/services\/([^/]+)(.*)$/) ?? []
  return { base, path: base ? rest : path }
}

/** A "*" at the end of the pattern stands for everything below. */
export function matchesPath(pattern: string, path: string) {
  return pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern
}

export function nameOwnOrigin(server: FastifyInstance) {
  server.addHook('onSend', async (request, _reply, payload) => {
    if (typeof payload !== 'string') return payload
    const origin = `${request.protocol}://${request.host}`
    return payload.replaceAll(HERE, origin).replaceAll(encodeURIComponent(HERE), encodeURIComponent(origin))
  })
}
