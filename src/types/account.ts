import type { Envelope, Id, Seconds } from './common'

export type LoginAnswer = Envelope<{
  account: { id: Id }
  auth: {
    accessToken: string
    refreshToken: string
    accessTokenExpires: Seconds
    refreshTokenExpires: Seconds
  }
}>

export type SignUpChannel = 'AppAppleChannel' | 'AppEmailIosChannel' | 'AppEmailAndroidChannel'

export interface UserRecord {
  id: Id
  /** User name; empty after a first Apple sign-in. */
  name: string
  /** Name in the page address; `name` counts while it is empty. */
  alias: string
  firstName: string
  email: string
  channel: SignUpChannel
  /** Epoch seconds as text, like `activityUtc`. */
  signUpUtc: string
  /** Accounts made after this moment see help bubbles, older ones step pop-ups. */
  activityUtc: string
  /** Non-empty means connected. */
  instagramUserName: string
  tiktokUserName: string
  /** Bound when both DEZ fields are filled. */
  dezUserName: string
  dezUrl: string
  /** "Unknown" lets the tax pop-up show. */
  taxDocumentVersion: string
  /** The page address may still be chosen. */
  isUpdateUserName: boolean
  /** PayPal account, empty when none is connected. */
  withdrawalAccount: string
}

/** Login tokens as the app keeps them, once for the signed-in user and once for the guest. */
export interface TokenRecord {
  access_token: string
  refresh_token: string
  /** Epoch seconds; empty or 0 never expires. */
  accessTokenExpires: Seconds | string
  refreshTokenExpires: Seconds | string
  user_id: Id
  date?: number
}

export interface RemoteStorageEntry {
  value: string
  metadata: { updatedTime: string }
}
