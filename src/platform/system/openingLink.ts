import { Linking } from 'react-native'
import { keyValueStore } from '@/platform/storage/keyValueStore'

const KEY = 'openingLinkFollowed'

/** The link that has opened the app. The system names it at each start of the code, also when the app starts anew. */
export async function openingLink() {
  const link = await Linking.getInitialURL()
  const isFollowed = await keyValueStore.get(KEY).catch(() => null)
  if (!isFollowed) return link
  await keyValueStore.remove([KEY]).catch(() => {})
  return null
}

/** The next start ignores the link that opened the app. */
export const leaveOpeningLink = () => keyValueStore.set(KEY, 'yes').catch(() => {})
