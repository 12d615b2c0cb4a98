import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library'
import type { GalleryAccess } from './pictures.types'

export async function galleryAccess(addOnly: boolean): Promise<GalleryAccess> {
  const now = await getPermissionsAsync(addOnly)
  if (now.granted) return now.accessPrivileges === 'limited' ? 'limited' : 'granted'
  if (!now.canAskAgain) return 'blocked'
  const { granted, accessPrivileges } = await requestPermissionsAsync(addOnly)
  return granted && accessPrivileges !== 'limited' ? 'granted' : 'refused'
}
