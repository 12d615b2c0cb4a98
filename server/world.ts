import type { RemoteStorageEntry, UserRecord } from '@/types/account'
import type { Id, Seconds } from '@/types/common'
import type { FeedEntry, SocialMedia } from '@/types/feed'
import type { ActivityTab, RetailerFloor, StoreFloor } from '@/types/floors'
import type { MetricsFigures } from '@/types/metrics'
import type { Transaction } from '@/types/money'
import type { Category, Product, Retailer } from '@/types/product'
import type { BioRedirectRecord } from '@/types/redirect'
import type { CurrentActivity, Invitee, JournalEntry, ReferralActivity } from '@/types/referral'
import type { BioTemplate } from '@/types/template'
import type { Lesson } from './seed/lessons'

/** Everything the services remember. Plain data only, so that a test can read and change any of it. */
export interface World {
  version: { name: string; forceUpdate: boolean }
  accounts: Record<Id, Account>
  logins: Logins
  mails: Mail[]
  /** E-mail addresses by the token that proves them during a sign-up. */
  provenEmails: Record<string, string>
  mailLinks: Record<string, MailLink>
  /** Uploads by file name. A map, so that their contents stay out of what tests read. */
  files: Map<string, StoredFile>

  categories: Category[]
  retailers: Record<Id, Retailer>
  /** By `skuProductId`, in the order in which the store shows them. */
  products: Record<Id, StoredProduct>
  storeFloors: StoreFloor[]
  retailerFloors: RetailerFloor[]
  activities: Record<Id, (ActivityTab & { productIds: Id[] })[]>
  lessons: Lesson[]
  referral: ReferralProgram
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

  /** Changed last first. */
  templates: BioTemplate[]
  /** Where visitors of the page are sent instead. */
  redirect?: BioRedirectRecord
  /** Newest first, like everything below. */
  feed: FeedEntry[]
  collections: StoredCollection[]
  savedProducts: Id[]
  searches: { query: string; queryId: string }[]
  socialMedia: Record<SocialPlatform, SocialMedia[]>
  dezJob?: DezJob

  transactions: StoredTransaction[]
  /** How often a wrong withdrawal code may still be typed. */
  codeAttemptsLeft: number
  visits: Visit[]
  /** Short ones, made out of the addresses of shops. */
  links: { url: string; address: string; clicks: number }[]
  referral: ReferralState
}

interface Logins {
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

export interface StoredFile {
  type: string
  content: Buffer | string
}

export interface StoredProduct {
  product: Product
  /** Its category and all around it. */
  categoryIds: Id[]
  attributes: Record<string, string[]>
  /** Only those who saved it still see it. */
  isDiscontinued: boolean
}

export interface StoredCollection {
  id: Id
  name: string
  contents: { type: FeedEntry['type']; sourceId: Id; uniqueCode: Id; isTop: boolean }[]
}

export type SocialPlatform = 'Instagram' | 'Tiktok'

export interface DezJob {
  url: string
  source: 'UserSourceDez' | 'UserSourceLink'
  status: 'JobStatusRunning' | 'JobStatusDone' | 'JobStatusTimeout'
  type: 'JobTypeInit' | 'JobTypeDaily'
  progress: number
  timeoutForUpdate: boolean
}

export type StoredTransaction = Transaction & { state: TransactionState }
export type TransactionState = 'TransactionStatePending' | 'TransactionStateSuccess' | 'TransactionStateFailure'

/** What one day on one platform brought to one post, with the product and the link that people followed there. */
export interface Visit extends MetricsFigures {
  day: Seconds
  platform: string
  postId: Id
  productId: Id
  shortLink: string
}

/** The campaign that pays creators for inviting others, the same for everybody. */
export interface ReferralProgram extends Pick<CurrentActivity, 'earlyTermination'> {
  activity: Omit<ReferralActivity, 'stepDescribe'>
  /** 1 running, 2 will start, 3 finished, 4 finished normally, 5 none. */
  runtimeStatus: number
  countdown: number
  closingText: string
}

export interface ReferralState {
  isInviter: boolean
  inviteCode: string
  /** Whose code this creator has entered, and the day of it; both empty for none. */
  invitedBy: Id
  invitedOn: string
  /** Has said so, and isn't asked again. */
  hasNoCode: boolean
  /** Invited creators who have no account here. */
  invitees: Invitee[]
  /** The records of the tasks whose rewards were paid. */
  paid: Id[]
  journal: (JournalEntry & { taskRecordID: Id })[]
  /** Dollars of earlier campaigns that wait to be claimed; empty for none. */
  pastReward: string
  /** News about a task, told once; empty for none. */
  news: string
  /** Whether the question about one's followers is still open. */
  isQuestionOpen: boolean
}

export const now = (): Seconds => Math.floor(Date.now() / 1000)
