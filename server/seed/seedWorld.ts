import type { World } from '../world'
import { seedAccounts } from './accounts'

/** "empty" has the same accounts, but nobody owns anything and there is nothing to browse. */
export type SeedName = 'default' | 'empty'

export function seedWorld(_seed: SeedName = 'default'): World {
  return {
    version: { name: '1.8.0', forceUpdate: false },
    accounts: seedAccounts(),
    logins: { tokens: {}, rules: {} },
    mails: [],
    provenEmails: {},
    mailLinks: {},
  }
}
