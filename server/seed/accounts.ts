/*
 * Builds a fixed set of accounts afresh on each call and returns them in a record under their user
 * ids. Three of them sign in with the shared password, and the two with the Apple channel carry an
 * appleCode instead. Two accounts with the same id would collapse into one, the later winning.
 */
import { newAccount } from '../accounts'
import { type Account, now } from '../world'
import { allGuidanceSeen } from './guidance'

const DAY = 24 * 3600
const PASSWORD = 'abcd1234'

/** The accounts that a test can sign in to, without anything of their own. */
export function seedAccounts(): Record<string, Account> {
  // Takes months from 1 to 12, while Date.UTC counts them from 0. The result is seconds as a
  // string: 14 November 2023 becomes "1699920000".
  const signUp = (year: number, month: number, day: number) => `${Date.UTC(year, month - 1, day) / 1000}`

  const accounts = [
    newAccount({
      user: { id: 'u-new', name: 'nina-new', email: 'new@example.com', signUpUtc: `${now() - DAY}` },
      password: PASSWORD,
    }),
    newAccount({
      user: {
        id: 'u-ana',
        name: 'ana01',
        alias: 'ana',
        firstName: 'Anna',
        email: 'ana@example.com',
        signUpUtc: signUp(2023, 11, 14),
        instagramUserName: 'ana.ig',
      },
      password: PASSWORD,
      remoteStorage: allGuidanceSeen('u-ana', new Date().toISOString()),
    }),
    newAccount({
      user: {
        id: 'u-old',
        name: 'old01',
        firstName: 'Olivia',
        email: 'old@example.com',
        signUpUtc: signUp(2022, 3, 8),
        taxDocumentVersion: 'Unknown',
        isUpdateUserName: false,
        withdrawalAccount: 'old@example.com',
      },
      password: PASSWORD,
      envelopeAlert: true,
    }),
    newAccount({
      user: { id: 'u-apple-new', email: 'apple-new@example.com', channel: 'AppAppleChannel' },
      appleCode: 'apple-new',
    }),
    newAccount({
      user: {
        id: 'u-apple-known',
        name: 'apple01',
        firstName: 'Alex',
        email: 'apple-known@example.com',
        channel: 'AppAppleChannel',
        signUpUtc: signUp(2024, 5, 2),
      },
      appleCode: 'apple-known',
    }),
  ]
  // The key comes from the account itself, so the two can't drift apart.
  return Object.fromEntries(accounts.map(account => [account.user.id, account]))
}
