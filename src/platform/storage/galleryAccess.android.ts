import { PermissionsAndroid, Platform } from 'react-native'
import type { GalleryAccess } from './pictures.types'

const ANDROID_13 = 33

/** Newer systems let every app add pictures, and turn the question for this permission down. */
export async function galleryAccess(): Promise<GalleryAccess> {
  if (Number(Platform.Version) >= ANDROID_13) return 'granted'
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE)
  return ({ granted: 'granted', denied: 'refused', never_ask_again: 'blocked' } as const)[answer]
}
