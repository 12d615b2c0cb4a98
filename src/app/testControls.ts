import { CommonActions } from '@react-navigation/native'
import { editPage, type PageChange } from '@/actions/bio/editor'
import { openTab } from '@/core/openTab'
import type { PushTap } from '@/platform/system/appBridge.types'
import { type AttributionLink, attribution } from '@/platform/system/attribution'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { editedPage } from '@/store/editor'
import { persistor, rootStore } from '@/store/rootStore'
import type { AllRoutes, TabRoutes } from '@/types/routes'
import { navigation } from './navigation'
import { routes, tabs } from './routes'

/** For the page of a test build: any screen, and what on a phone comes from its system. */
const kelpaTest = {
  open: <Name extends keyof AllRoutes>(name: Name, params?: AllRoutes[Name]) =>
    name in tabs
      ? openTab(navigation, name as keyof TabRoutes, params)
      : navigation.dispatch(CommonActions.navigate(name, params)),
  /** The name of every screen. */
  screens: () => Object.keys({ ...tabs, ...routes }) as (keyof AllRoutes)[],
  push: (tap: PushTap) => bridgeEvents.onSendPushInfo.raise(tap),
  link: (link: string) => bridgeEvents.onAppLink.raise(link),
  attribution: (link: AttributionLink) => attribution.raiseLink(link),
  tiktok: (answer: { authCode: string }) => bridgeEvents.onTTResp.raise(answer),
  pushToken: (fcmToken: string) => bridgeEvents.onFCMToken.raise({ fcmToken }),
  /** Changes the page in the editor: `kelpaTest.editPage(tree => { tree[1].props.children[1].visible = false })`. */
  editPage: (change: PageChange) => rootStore.dispatch(editPage(editedPage(rootStore.getState())?.id, change)),
  /** Done once the device holds the whole state. */
  saved: persistor.flush,
  store: rootStore,
}

declare global {
  interface Window {
    kelpaTest: typeof kelpaTest
  }
}

window.kelpaTest = kelpaTest
