import { randomUUID } from 'node:crypto'
import type { FastifyInstance } from 'fastify'
import type { SignUpChannel, TokenRecord } from '@/types/account'
import { addAccount, findByEmail, findByName, newAccountId } from '../accounts'
import { demandToken, logIn } from '../http/logins'
import { Refusal, refusal, success } from '../http/refusals'
import { MAILED_CODE, mailCode, mailLink } from '../mails'
import { decryptPassword } from '../passwords'
import { type MailLink, now, type World } from '../world'

/** Logins, sign-up, passwords and the links that are mailed for them. */
export function accountService(server: FastifyInstance, world: World) {
  server.post<{ Body: { type: string; loginId?: string; password?: unknown } }>('/auth/login', ({ body }) => {
    if (body.type === 'AnonymousGrant') {
      const guest = addAccount(world, { user: { id: newAccountId() }, isGuest: true })
      return logIn(world, guest.user.id)
    }

    const account = findByEmail(world, body.loginId) ?? findByName(world, body.loginId)
    if (!account) return refusal(1004, 'Unknown account.')
    const password = decryptPassword(body.password)
    if (!password || password !== account.password) return refusal(1009, 'Wrong name or password.')
    return logIn(world, account.user.id)
  })

  server.post<{ Body: { token?: string } }>('/auth/refresh-token', ({ body }) => {
    const token = world.logins.tokens[body.token ?? '']
    if (token?.kind !== 'refresh' || !world.accounts[token.accountId]) return refusal(1016, 'Unknown token.')

    const { refuseRefresh } = { ...world.logins.rules['*'], ...world.logins.rules[token.accountId] }
    if (refuseRefresh || token.expires <= now()) return refusal(1017, 'The token has expired.')
    return logIn(world, token.accountId)
  })

  server.post<{ Body: { code?: string } }>('/auth/third-party/apple_callback', ({ body }) => {
    const account = Object.values(world.accounts).find(({ appleCode }) => appleCode && appleCode === body.code)
    if (!account) throw new Refusal(1008, 'Apple did not confirm this sign-in.')
    return logIn(world, account.user.id)
  })

  server.post<{ Body: { to: string } }>('/auth/send-code', ({ body }) => {
    if (findByEmail(world, body.to)) return refusal(1002, 'This e-mail has an account already.')
    mailCode(world, body.to, 'Your sign-up code')
    return success({})
  })

  server.post<{ Body: { to: string; code: string } }>('/auth/verify-code', ({ body }) => {
    const wasMailed = world.mails.some(({ to, code }) => to === body.to && code === body.code)
    if (!wasMailed || body.code !== MAILED_CODE) return refusal(1014, 'Wrong code.')

    const token = randomUUID()
    world.provenEmails[token] = body.to
    return success({ token })
  })

  server.post<{
    Body: { username: string; email: string; password: unknown; token: string; channel: SignUpChannel }
  }>('/auth/signup', ({ body: { username, email, password, token, channel } }) => {
    if (world.provenEmails[token] !== email) throw new Refusal(1016, 'Please confirm your e-mail address again.')
    if (findByEmail(world, email)) throw new Refusal(114, 'This e-mail has an account already.')
    if (findByName(world, username)) throw new Refusal(113, 'The user name has been registered.')
    const plainPassword = decryptPassword(password)
    if (!username || !plainPassword) throw new Refusal(101, 'User name and password are needed.')

    delete world.provenEmails[token]
    const account = addAccount(world, {
      user: { id: newAccountId(), name: username, email, channel },
      password: plainPassword,
    })
    return logIn(world, account.user.id)
  })

  server.post<{ Body: { email: string } }>('/auth/forget-password', ({ body }) => {
    if (!findByEmail(world, body.email)) return refusal(1004, 'Unknown e-mail address.')
    mailLink(world, 'resetPassword', body.email)
    return success({})
  })

  server.get<{ Querystring: { token?: string } }>('/auth/check-email-token', ({ query }) => {
    validLink(world, 'resetPassword', query.token)
    return success({})
  })

  server.post<{ Body: { password: unknown; token: string } }>('/auth/reset-password', ({ body }) => {
    const link = validLink(world, 'resetPassword', body.token)
    const account = findByEmail(world, link.email)
    const password = decryptPassword(body.password)
    if (!account || !password) return refusal(1012, 'This password can not be used.')

    account.password = password
    link.state = 'used'
    return logIn(world, account.user.id)
  })

  server.post<{ Body: { newPassword: unknown; password: unknown } }>(
    '/auth/update-password',
    { preHandler: demandToken(world) },
    ({ account, body }) => {
      const password = decryptPassword(body.newPassword)
      if (decryptPassword(body.password) !== account.password) throw new Refusal(7, 'Your current password is wrong.')
      if (!password) return refusal(1012, 'This password can not be used.')
      account.password = password
      return success({})
    },
  )

  server.post('/accounts/remove', { preHandler: demandToken(world) }, ({ account }) => {
    delete world.accounts[account.user.id]
    return success({})
  })

  server.get<{ Querystring: { token?: string } }>('/verify-email', ({ query }) => {
    const link = validLink(world, 'register', query.token)
    link.state = 'used'
    const code = randomUUID()
    world.provenEmails[code] = link.email
    return { code }
  })

  server.get<{ Querystring: { code?: string } }>('/token', ({ query }): TokenRecord => {
    const account = findByEmail(world, world.provenEmails[query.code ?? ''])
    if (!account) throw new Refusal(1016, 'Unknown code.')
    delete world.provenEmails[query.code ?? '']

    const { auth } = logIn(world, account.user.id).data
    return {
      access_token: auth.accessToken,
      refresh_token: auth.refreshToken,
      accessTokenExpires: auth.accessTokenExpires,
      refreshTokenExpires: auth.refreshTokenExpires,
      user_id: account.user.id,
    }
  })

  server.post<{ Body: { token: string } }>('/resend-email', ({ body }) => {
    const link = world.mailLinks[body.token]
    if (!link) throw new Refusal(1016, 'This link is unknown.')
    mailLink(world, link.kind, link.email)
    return success({})
  })
}

function validLink(world: World, kind: MailLink['kind'], token = ''): MailLink {
  const link = world.mailLinks[token]
  if (link?.kind !== kind) throw new Refusal(1016, 'This link is unknown.')
  if (link.state === 'expired') throw new Refusal(1001, 'This link has expired.')
  if (link.state === 'used') throw new Refusal(1002, 'This link has already been used.')
  return link
}
