import { Linking, Platform } from 'react-native'
import { coverLastTap } from './lastTap'
import { setting } from './setting'

/** Opens an address outside of the app, if something can open it. */
export async function openLink(url = '') {
  // such an address would run as a program in a browser
  if (/^\s*(javascript|data|vbscript):/i.test(url)) return
  coverLastTap() // a second quick tap would open it twice
  try {
    await Linking.openURL(url)
  } catch {
    // nothing is shown: the creator stays where they were
  }
}

/** Where the newest version of the app is. */
export const openAppStore = () => openLink(setting(Platform.OS === 'ios' ? 'APPLE_STORE_URL' : 'GOOGLE_STORE_URL'))
