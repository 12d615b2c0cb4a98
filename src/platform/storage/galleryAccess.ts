import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library'
import type { GalleryAccess } from './pictures.types'

/** To add pictures, and not to see hers. */
const ADD_ONLY = true

export async function galleryAccess(): Promise<GalleryAccess> {
  const { granted, canAskAgain } = await getPermissionsAsync(ADD_ONLY)
  if (granted) return 'granted'
  if (!canAskAgain) return 'blocked'
  return (await requestPermissionsAsync(ADD_ONLY)).granted ? 'granted' : 'refused'
}
