import { reloadAppAsync } from 'expo'
import { Linking } from 'react-native'
import { keyValueStore } from '@/platform/storage/keyValueStore'

const KEY = 'restarted'

/** Begins anew on Home, since the page of the link that opened the app may be what it couldn't go on from. */
export async function restartApp() {
  await keyValueStore.set(KEY, 'yes').catch(() => {})
  await reloadAppAsync()
}

/** The link that has opened the app, once: the system names it again after a restart. */
export async function openingLink() {
  const link = await Linking.getInitialURL()
  const wasRestarted = await keyValueStore.get(KEY).catch(() => null)
  if (!wasRestarted) return link
  await keyValueStore.remove([KEY]).catch(() => {})
  return null
}
