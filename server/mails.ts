/*
 * Keeps mails in the world's list instead of sending them. A code mail carries the fixed code; a
 * link mail shares its fresh token with world.mailLinks, which holds the kind, address and state
 * under it.
 */
import { randomUUID } from 'node:crypto'
import { settings } from '../settings'
import { HERE } from './http/addresses'
import type { Mail, MailLink, World } from './world'

/** Every six-digit code that is mailed. */
export const MAILED_CODE = '123456'

export function mailCode(world: World, to: string, subject: string) {
  world.mails.push({ to, subject, code: MAILED_CODE })
}

export function mailLink(world: World, kind: MailLink['kind'], email: string, state: MailLink['state'] = 'valid') {
  const token = randomUUID()
  world.mailLinks[token] = { kind, email, state }

  const isSignUp = kind === 'register'
  const link = isSignUp
    ? `${HERE}/pages/mail/verify?token=${token}&client_id=${settings.CLIENT_ID}`
    : `${HERE}/pages/mail/reset?token=${token}`
  // The whole link travels as one query value. Unencoded, its own "&client_id=" would end webUri
  // early and become a parameter of the app link.
  const appLink = `${settings.OAUTH_REDIRECT_URI}?source=${kind}&webUri=${encodeURIComponent(link)}`

  const mail: Mail = {
    to: email,
    subject: isSignUp ? 'Confirm your e-mail' : 'Reset your password',
    token,
    link,
    appLink,
  }
  world.mails.push(mail)
  return mail
}
