import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import { matchesPath } from './http/addresses'
import type { Fault } from './http/faults'
import { mergePatch } from './http/mergePatch'
import type { LoggedRequest } from './http/requestLog'
import { mailLink } from './mails'
import { type SeedName, seedWorld } from './seed/seedWorld'
import type { MailLink, World } from './world'

interface Controlled {
  world: World
  log: LoggedRequest[]
  faults: Fault[]
}

/** What a test can ask of the services and do to them, below "/_test". */
export function testControls(server: FastifyInstance, { world, log, faults }: Controlled) {
  server.post<{ Body?: { seed?: SeedName } }>('/reset', ({ body }) => {
    Object.assign(world, seedWorld(body?.seed))
    log.length = 0
    faults.length = 0
    return {}
  })

  server.get('/state', () => world)
  server.patch<{ Body: Record<string, unknown> }>('/state', ({ body }) => {
    mergePatch(world, body)
    return {}
  })

  server.get<{ Querystring: { path?: string; method?: string; after?: string } }>('/requests', ({ query }) =>
    log.filter(
      ({ number, path, method }) =>
        number > Number(query.after ?? 0) &&
        (!query.path || matchesPath(query.path, path)) &&
        (!query.method || query.method.toUpperCase() === method),
    ),
  )
  server.delete('/requests', () => {
    log.length = 0
    return {}
  })

  server.post<{ Body: Fault }>('/faults', ({ body }) => {
    faults.push(body)
    return {}
  })
  server.delete('/faults', () => {
    faults.length = 0
    return {}
  })

  server.post<{
    Body: {
      account?: Id
      revoke?: 'access'
      refuseRefresh?: boolean
      accessSeconds?: number
      refreshSeconds?: number
    }
  }>('/tokens', ({ body: { account = '*', revoke, ...rules } }) => {
    const { tokens } = world.logins
    world.logins.rules[account] = { ...world.logins.rules[account], ...rules }
    for (const token of Object.values(tokens)) {
      const isMeant = account === '*' || account === token.accountId
      if (revoke && token.kind === revoke && isMeant) token.isRevoked = true
    }
    return {}
  })

  server.get<{ Querystring: { to?: string } }>('/outbox', ({ query }) =>
    world.mails.filter(({ to }) => !query.to || to === query.to),
  )
  server.post<{ Body: { kind: MailLink['kind']; email: string; state?: MailLink['state'] } }>('/links', ({ body }) =>
    mailLink(world, body.kind, body.email, body.state),
  )
}
