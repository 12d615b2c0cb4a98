import type { RemoteStorageEntry, UserRecord } from '@/types/account'
import type { Id, Seconds } from '@/types/common'

/** Everything the services remember. Plain data only, so that a test can read and change any of it. */
export interface World {
  version: { name: string; forceUpdate: boolean }
  accounts: Record<Id, Account>
  logins: Logins
  mails: Mail[]
  /** E-mail addresses by the token that proves them during a sign-up. */
  provenEmails: Record<string, string>
  mailLinks: Record<string, MailLink>
}

export interface Account {
  user: UserRecord
  /** Empty for guests and Apple accounts. */
  password: string
  /** What Sign in with Apple hands over for this account. */
  appleCode?: string
  isGuest: boolean
  /** With a `taxDocumentVersion` of "Unknown" it brings up the tax pop-up. */
  envelopeAlert: boolean
  /** By "service/key". */
  remoteStorage: Record<string, RemoteStorageEntry>
}

export interface Logins {
  /** By token text; access and refresh tokens alike. */
  tokens: Record<string, Token>
  /** By account id; "*" holds for everybody. */
  rules: Record<Id, TokenRules>
}

export interface Token {
  accountId: Id
  kind: 'access' | 'refresh'
  expires: Seconds
  isRevoked: boolean
}

export interface TokenRules {
  accessSeconds?: number
  refreshSeconds?: number
  refuseRefresh?: boolean
}

export interface Mail {
  to: string
  subject: string
  code?: string
  token?: string
  link?: string
  /** The link in the form in which the app receives it. */
  appLink?: string
}

export interface MailLink {
  kind: 'register' | 'resetPassword'
  email: string
  state: 'valid' | 'expired' | 'used'
}

export const now = (): Seconds => Math.floor(Date.now() / 1000)
