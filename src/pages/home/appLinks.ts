import type { RootNavigation } from '@/types/routes'
import { decoded, getFirstRouter, getParams, getRouter } from '@/utils/appLink'
import { openPage, openScreen } from './openPage'

/** Opens what a path such as "ProductSecond/Sale/act1" names; other paths open nothing. */
export function openPath(root: RootNavigation, [page, title, activityId]: string[]) {
  if (page === 'Home' || page === 'BIO') openPage(root, page)
  if (page === 'Retailers') openScreen(root, page)
  if (page === 'ProductSecond') {
    root.navigate(page, { title: decoded(title, decodeURI) ?? title, activityId, from: 'link' })
  }
}

/** An app link, with the app's own scheme or as a web address. */
export function openAppLink(root: RootNavigation, link: string) {
  const [scheme = '', path = ''] = (link.split('?')[0] ?? '').split('://')
  const segments = path.split('/').filter(Boolean)
  openPath(root, scheme.startsWith('http') ? segments.slice(1) : segments)
}

/** A link in a newsletter: it names a tab or page and, after a slash, one to open on top of it. */
export function openAppFromEmail(root: RootNavigation, link: string) {
  const params = getParams(link)
  const first = getFirstRouter(link)
  const last = getRouter(link)

  if (last === 'ProductSecond') params.title = decoded(params.title, decodeURI) ?? ''

  openPage(root, 'Home')
  if (first !== 'Home') openPage(root, first, params)
  if (last !== first) openPage(root, last, params)
}
