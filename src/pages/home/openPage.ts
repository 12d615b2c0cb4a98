import { CommonActions, type NavigationProp } from '@react-navigation/native'
import { openTab } from '@/core/openTab'
import type { TabRoutes } from '@/types/routes'
import type { LinkParams } from '@/utils/appLink'
import { linkTarget } from './linkedScreens'

const TABS: (keyof TabRoutes)[] = ['Home', 'BIO', 'Data', 'Product', 'Retailers']

type Handle = Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch' | 'getState'>

/** Opens a page that a link or a push names: names that the app doesn't know open nothing. */
export function openPage(root: Handle, name: string | undefined, params?: LinkParams) {
  const tab = TABS.find(each => each === name)
  if (tab) openTab(root, tab, linkTarget(tab, params).params)
  else if (name) openScreen(root, name, params)
}

/** The same for screens above the tabs, where "Retailers" is the list and not the tab. */
export function openScreen(root: Handle, name: string, params?: LinkParams) {
  const names: readonly string[] = root.getState().routeNames
  if (!names.includes(name)) return
  const target = linkTarget(name, params)
  if (target.name !== name) return openPage(root, target.name, params)
  // A screen that is open already comes to the front with what it was told before.
  root.dispatch(CommonActions.navigate(name, target.params, { merge: true }))
}
