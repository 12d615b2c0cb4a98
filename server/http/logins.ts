import { randomUUID } from 'node:crypto'
import type { FastifyReply, FastifyRequest } from 'fastify'
import type { LoginAnswer } from '@/types/account'
import type { Id } from '@/types/common'
import { type Account, now, type Token, type TokenRules, type World } from '../world'
import { Refusal, success } from './refusals'

declare module 'fastify' {
  interface FastifyRequest {
    /** Whoever the request's access token belongs to; only set where a token is demanded. */
    account: Account
  }
}

const HOUR = 3600
const MONTH = 30 * 24 * HOUR

export function logIn(world: World, accountId: Id): LoginAnswer {
  const rules: TokenRules = { ...world.logins.rules['*'], ...world.logins.rules[accountId] }
  const issue = (kind: Token['kind'], seconds: number) => {
    const text = `${kind}-${randomUUID()}`
    const expires = now() + seconds
    world.logins.tokens[text] = { accountId, kind, expires, isRevoked: false }
    return { text, expires }
  }

  const access = issue('access', rules.accessSeconds ?? 2 * HOUR)
  const refresh = issue('refresh', rules.refreshSeconds ?? MONTH)
  return success({
    account: { id: accountId },
    auth: {
      accessToken: access.text,
      refreshToken: refresh.text,
      accessTokenExpires: access.expires,
      refreshTokenExpires: refresh.expires,
    },
  })
}

/** A hook for services that only serve accounts, guests included. */
export function demandToken(world: World) {
  return async (request: FastifyRequest, _reply: FastifyReply) => {
    const text = request.headers.authorization
    // A 401 would make the app refresh a token that it never had.
    if (!text) throw new Refusal(16, 'Please sign in first.')

    const token = world.logins.tokens[text]
    const account = token && world.accounts[token.accountId]
    const isGood = token?.kind === 'access' && !token.isRevoked && token.expires > now()
    if (!account || !isGood) throw new Refusal(16, 'The login has expired.', 401)
    request.account = account
  }
}
