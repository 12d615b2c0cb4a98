// No screen uses this.

import { setting } from '@/core/setting'

/** Scheme and host; an address with a user name before its host has none. */
const originOf = (url: string) => /^https?:\/\/[^/?#@\\]+(?=[/?#]|$)/i.exec(url)?.[0].toLowerCase()

/** Whether an address belongs to the app's services, the only ones that may see its tokens. */
export function isOwnService(url: string) {
  const origin = originOf(url)
  const bases = (
    ['VITE_HOST', 'USER_BASE_URL', 'OAUTH_BASE_URL', 'BIO_BASE_URL', 'ACTIVITY_HOST', 'STATIC_HOST'] as const
  ).map(setting)
  return !!origin && bases.some(base => originOf(base) === origin)
}
