import { Linking } from 'react-native'

/** Opens an address outside of the app, if something can open it. */
export async function openLink(url = '') {
  // such an address would run as a program in a browser
  if (/^\s*(javascript|data|vbscript):/i.test(url)) return
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url)
  } catch {
    // nothing is shown: the creator stays where they were
  }
}
