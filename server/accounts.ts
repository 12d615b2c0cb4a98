import { randomUUID } from 'node:crypto'
import type { UserRecord } from '@/types/account'
import type { Id } from '@/types/common'
import { newInvitee } from './seed/referral'
import { type Account, now, type World } from './world'

/** Accounts made after this moment see help bubbles, older ones step pop-ups. */
const GUIDANCE_START = Date.UTC(2023, 0, 1) / 1000

type NewAccount = { user: Partial<UserRecord> & { id: Id } } & Partial<Omit<Account, 'user'>>

/** An account without anything of its own but what is given. */
export function newAccount({ user, ...rest }: NewAccount): Account {
  return {
    user: {
      name: '',
      alias: '',
      firstName: '',
      email: '',
      channel: 'AppEmailAndroidChannel',
      signUpUtc: `${now()}`,
      activityUtc: `${GUIDANCE_START}`,
      instagramUserName: '',
      tiktokUserName: '',
      dezUserName: '',
      dezUrl: '',
      taxDocumentVersion: '',
      isUpdateUserName: true,
      withdrawalAccount: '',
      ...user,
    },
    password: '',
    isGuest: false,
    envelopeAlert: false,
    remoteStorage: {},
    templates: [],
    feed: [],
    collections: [],
    savedProducts: [],
    searches: [],
    socialMedia: { Instagram: [], Tiktok: [] },
    transactions: [],
    codeAttemptsLeft: 4,
    visits: [],
    links: [],
    referral: newInvitee(user.id),
    ...rest,
  }
}

export function addAccount(world: World, account: NewAccount): Account {
  world.accounts[account.user.id] = newAccount(account)
  return world.accounts[account.user.id] as Account
}

export const newAccountId = (): Id => `u-${randomUUID().slice(0, 8)}`

const same = (a: string, b: string) => a !== '' && a.toLowerCase() === b.toLowerCase()

function findAccount(world: World, isMeant: (user: UserRecord) => boolean) {
  return Object.values(world.accounts).find(account => !account.isGuest && isMeant(account.user))
}

export const findByEmail = (world: World, email = '') => findAccount(world, user => same(user.email, email))

/** User names and page addresses share one space: both can stand in a page's address. */
export const findByName = (world: World, name = '') =>
  findAccount(world, user => same(user.name, name) || same(user.alias, name))
