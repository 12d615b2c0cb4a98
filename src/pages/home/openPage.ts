import { CommonActions, type NavigationProp } from '@react-navigation/native'
import { openTab } from '@/core/openTab'
import type { TabRoutes } from '@/types/routes'
import type { LinkParams } from '@/utils/appLink'

const TABS: (keyof TabRoutes)[] = ['Home', 'BIO', 'Data', 'Product', 'Retailers']

/** Of pages that show a web address. */
const ADDRESSES = ['uri', 'url']

type Handle = Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch' | 'getState'>

/** Opens a page that a link or a push names: names that the app doesn't know open nothing. */
export function openPage(root: Handle, name: string | undefined, params?: LinkParams) {
  const tab = TABS.find(each => each === name)
  if (tab) openTab(root, tab, params)
  else if (name) openScreen(root, name, params)
}

/** The same for screens above the tabs, where "Retailers" is the list and not the tab. */
export function openScreen(root: Handle, name: string, params?: LinkParams) {
  const names: readonly string[] = root.getState().routeNames
  if (names.includes(name)) root.dispatch(CommonActions.navigate(name, params && withoutTraps(params)))
}

/** Anybody can write a link: it must not bring a login of its own, nor an address that runs code. */
function withoutTraps({ result: _login, ...params }: LinkParams) {
  for (const field of ADDRESSES) {
    if (!(field in params)) continue
    const address = decoded(params[field])
    if (address && /^https?:\/\//i.test(address)) params[field] = address
    else delete params[field]
  }
  return params
}

/** Nothing where the text can't be decoded. */
export function decoded(text: LinkParams[string], decode = decodeURIComponent) {
  try {
    return typeof text === 'string' ? decode(text) : undefined
  } catch {
    return undefined
  }
}
