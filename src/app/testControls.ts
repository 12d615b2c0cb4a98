import { CommonActions } from '@react-navigation/native'
import { editPage, type PageChange } from '@/actions/bio/editor'
import type { PushTap } from '@/platform/system/appBridge.types'
import { type AttributionLink, attribution } from '@/platform/system/attribution'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { editedPage } from '@/store/editedPage'
import { persistor, rootStore } from '@/store/rootStore'
import type { RouteName, Routes } from '@/types/routes'
import { navigation } from './navigation'

/** For the page of a test build: any screen, and what on a phone comes from its system. */
const kelpaTest = {
  open: <Name extends RouteName>(name: Name, params?: Routes[Name]) =>
    navigation.dispatch(CommonActions.navigate(name, params)),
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
