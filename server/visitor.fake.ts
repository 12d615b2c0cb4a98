import { constants, publicEncrypt } from 'node:crypto'
import type { InjectOptions } from 'fastify'
import type { LoginAnswer } from '@/types/account'
import { settings } from '../settings'
import { createServer } from './createServer'
import type { SeedName } from './seed/seedWorld'

const key = `-----BEGIN PUBLIC KEY-----\n${settings.RSA_PUBLIC_KEY}\n-----END PUBLIC KEY-----`

/** A password as the app sends it. */
export function encrypted(password: string) {
  const text = Buffer.from(`1700000000${password}`)
  return publicEncrypt({ key, padding: constants.RSA_PKCS1_PADDING }, text).toString('base64')
}

/** A world of its own with somebody who asks its services, as a guest until signed in. */
export function newVisitor(seed?: SeedName) {
  const { server, world } = createServer(seed)
  let token = ''

  // biome-ignore lint/suspicious/noExplicitAny: each test knows what it asked for
  async function ask<Answer = any>(method: InjectOptions['method'], url: string, payload?: InjectOptions['payload']) {
    const path = url.startsWith('/_test') ? url : `/services${url}`
    const answer = await server.inject({ method, url: path, payload, headers: token ? { authorization: token } : {} })
    return { status: answer.statusCode, body: answer.json() as Answer }
  }

  async function signIn(loginId: string, password = 'abcd1234') {
    const { body } = await ask<LoginAnswer>('POST', '/account/auth/login', {
      type: 'PasswordGrant',
      loginId,
      password: encrypted(password),
    })
    token = body.data.auth?.accessToken ?? ''
    return body
  }

  /** What a browser shows at the address of a web page, or where that leads to outside. */
  async function open(address: string): Promise<string> {
    const { headers, body } = await server.inject(address)
    const next = headers.location
    if (!next) return body
    return next.startsWith('/') ? open(next) : next
  }

  return {
    world,
    open,
    signIn,
    /** Goes on with another access token. */
    carry: (accessToken: string) => {
      token = accessToken
    },
    get: <Answer>(url: string) => ask<Answer>('GET', url),
    post: <Answer>(url: string, payload: object = {}) => ask<Answer>('POST', url, payload),
    ask,
  }
}
