import type { Fault } from '../server/http/faults'
import type { LoggedRequest } from '../server/http/requestLog'
import type { SeedName } from '../server/seed/seedWorld'
import type { startWorld } from '../server/startWorld'
import type { Mail, TokenRules } from '../server/world'

export type Services = Awaited<ReturnType<typeof startWorld>>

interface TokenControl extends TokenRules {
  /** "u-ana"; all accounts when absent. */
  account?: string
  /** Refuses the access tokens given out so far. */
  revoke?: 'access'
}

/** What a journey can ask of the services and do to them. */
export function worldOf({ address, world }: Services) {
  async function control<Answer>(method: string, path: string, body?: object): Promise<Answer> {
    const headers = { 'Content-Type': 'application/json' }
    const answer = await fetch(`${address}/_test/${path}`, { method, headers, body: body && JSON.stringify(body) })
    return answer.json()
  }

  return {
    /** Every record, to look at and to change: `world.records.accounts['u-ana']`. */
    records: world,
    /** Brings the first records back; `reset('full')` brings thousands of everything. */
    reset: (seed?: SeedName) => control('POST', 'reset', { seed }),
    /** Lets the next requests to a path fail, hang, break off or answer late. */
    fault: (fault: Fault) => control('POST', 'faults', fault),
    forgetFaults: () => control('DELETE', 'faults'),
    tokens: (rules: TokenControl) => control('POST', 'tokens', rules),
    /** The requests so far in order of arrival; a "*" at the end of the path stands for everything below. */
    requests: (path = '*') => control<LoggedRequest[]>('GET', `requests?${new URLSearchParams({ path })}`),
    /** A link as creators get it by mail. */
    mailLink: (wanted: { kind: 'register' | 'resetPassword'; email: string; state?: 'valid' | 'expired' | 'used' }) =>
      control<{ token: string; link: string; appLink: string }>('POST', 'links', { state: 'valid', ...wanted }),
    forgetRequests: () => control('DELETE', 'requests'),
    mailsTo: (to: string) => control<Mail[]>('GET', `outbox?${new URLSearchParams({ to })}`),
  }
}

export type World = ReturnType<typeof worldOf>
