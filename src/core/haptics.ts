import { Platform, Vibration } from 'react-native'
import { appBridge } from '@/platform/system/appBridge'
import { noteInputFault } from './inputFaults'

const vibrate = () => Vibration.vibrate([0, 200])
const isAndroid = Platform.OS === 'android'

/** Confirms the start of a drag and other light touches. */
export const showDragFeedback = isAndroid ? vibrate : appBridge.showFeedback

/** Tells that the app doesn't take an input. */
export function showErrorNotificationFeedback() {
  noteInputFault()
  if (isAndroid) vibrate()
  else appBridge.showNotificationErrorFeedback()
}
