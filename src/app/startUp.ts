import { preventAutoHideAsync } from 'expo-splash-screen'
import { AppState, LogBox } from 'react-native'
import { postTagsMobileEvent } from '@/actions/tracking/track'
import { sendUnsent } from '@/actions/unsent'
import { AppUserAgent } from '@/core/client/AppUserAgent'
import { showMention } from '@/core/messages/showMention'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { appBridge } from '@/platform/system/appBridge'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { onConnectionChange } from '@/platform/system/connection'
import { setNeedFirstPop } from '@/store/activityPop'
import { persistor, rootStore } from '@/store/rootStore'
import { setShowTaxPopVisible } from '@/store/taxPop'
import { setUserAgent } from '@/store/userInfo'
import { randomString } from '@/utils/randomString'
import { firstScreenReady } from './firstScreenReady'
import { followDevice } from './followDevice'

const { dispatch } = rootStore

const TRACKING_PERIOD = 30_000

/** Runs once at every start, while the first screen is being drawn. */
export async function startUp() {
  void preventAutoHideAsync()
  LogBox.ignoreAllLogs() // they stand in the console; on the screen they would cover the tab bar
  void prepareDevice()
  await persistor.restored
  allowPopUps()
  watchConnection()
  followDevice()
  setInterval(() => dispatch(postTagsMobileEvent()), TRACKING_PERIOD)
  await rememberUserAgent()
}

async function prepareDevice() {
  void firstScreenReady // from here on the typefaces load
  if (!(await StorageUtil.get('deviceId'))) void StorageUtil.update('deviceId', randomString())
  bridgeEvents.onFCMToken.listen(({ fcmToken }) => void StorageUtil.update('fcmToken', fcmToken))
  appBridge.getFCMToken()
}

/** Each may show once in every run. */
function allowPopUps() {
  dispatch(setNeedFirstPop(true))
  if (Date.now() > Number(rootStore.getState().taxPop.showTaxPopTime)) dispatch(setShowTaxPopVisible(true))
}

/** What the services have not taken yet gets another chance whenever they may be in reach again. */
function watchConnection() {
  const send = () => void dispatch(sendUnsent())
  onConnectionChange(isConnected => {
    if (isConnected) send()
    else void dispatch(showMention({ mentionText: 'No Internet Connection', mentionId: 'App' }))
  })
  AppState.addEventListener('change', status => {
    if (status === 'active') send()
  })
}

async function rememberUserAgent() {
  try {
    dispatch(setUserAgent(await AppUserAgent()))
  } catch {
    // the text that the last start kept still serves
  }
}
