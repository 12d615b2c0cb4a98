import { Platform, Vibration } from 'react-native'
import { appBridge } from '@/platform/system/appBridge'
import { noteRefusal } from './refusals'

const vibrate = () => Vibration.vibrate([0, 200])
const isAndroid = Platform.OS === 'android'

/** Confirms the start of a drag and other light touches. */
export const showDragFeedback = isAndroid ? vibrate : appBridge.showFeedback

/** Tells that an input was refused. */
export function showErrorNotificationFeedback() {
  noteRefusal()
  if (isAndroid) vibrate()
  else appBridge.showNotificationErrorFeedback()
}
