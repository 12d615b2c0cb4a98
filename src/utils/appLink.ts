/** What a link from an e-mail wants: its query's `source`. */
export const OPEN_APP_SOURCE = {
  EMAIL: 'email',
  REGISTER: 'register',
  RESETPASSWORD: 'resetPassword',
} as const

/** Values stand as in the link, not decoded; a key without "=" has none. */
export type LinkParams = { [key: string]: LinkParams | string | undefined }

const BUILT_IN_KEYS = ['__proto__', 'prototype', 'constructor']

/** Reads a link's query. A key such as "filter.brand" or "brands[0]" leads into a record or list of its own. */
export function getParams(link: string): LinkParams {
  const params: LinkParams = {}
  for (const pair of link.slice(link.indexOf('?') + 1).split('&')) {
    const [key = '', value] = pair.split('=')
    write(params, key.split(/[.[\]]+/).filter(Boolean), value)
  }
  return params
}

function write(params: LinkParams, path: string[], value: string | undefined) {
  const last = path.pop()
  if (!last || [...path, last].some(key => BUILT_IN_KEYS.includes(key))) return

  let target = params
  path.forEach((key, depth) => {
    const inner = target[key]
    const isList = /^\d{1,2}$/.test(path[depth + 1] ?? last)
    target = target[key] = typeof inner === 'object' ? inner : isList ? ([] as unknown as LinkParams) : {}
  })
  target[last] = value
}

/** "Product/ProductSecond" of a link that opens the second of these pages on top of the first. */
function routePath(link: string) {
  if (/https?:/.test(link)) {
    const { routerName } = getParams(link)
    return typeof routerName === 'string' ? routerName : ''
  }
  return link.slice(link.indexOf('://') + 3).split('?')[0] ?? ''
}

/** The page that a link is about. */
export function getRouter(link: string) {
  const path = routePath(link)
  return path.lastIndexOf('/') > 0 ? path.slice(path.lastIndexOf('/') + 1) : path
}

/** The tab or page that lies below it. */
export function getFirstRouter(link: string) {
  const path = routePath(link)
  return path.indexOf('/') > 0 ? path.slice(0, path.indexOf('/')) : path
}

/** Nothing where the text can't be decoded. */
export function decoded(text: LinkParams[string], decode = decodeURIComponent) {
  try {
    return typeof text === 'string' ? decode(text) : undefined
  } catch {
    return undefined
  }
}
