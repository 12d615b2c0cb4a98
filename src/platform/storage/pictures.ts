import { File, Paths } from 'expo-file-system'
import { Asset } from 'expo-media-library'
import { Linking, Platform } from 'react-native'
import Share, { Social } from 'react-native-share'
import { galleryAccess } from './galleryAccess'
import type { Pictures } from './pictures.types'

/** Two pictures fetched at the same moment get files of their own. */
async function download(url: string) {
  const name = `${Date.now()}${Math.floor(Math.random() * 1_000_000)}.jpg`
  return File.downloadFileAsync(url, new File(Paths.cache, name))
}

/** Gives its name there. */
async function addToGallery(url: string) {
  const file = await download(url)
  const { id } = await Asset.create(file.uri)
  file.delete()
  return id
}

export const pictures: Pictures = {
  galleryAccess,
  saveToGallery: async url => void (await addToGallery(url)),
  async hasInstagram() {
    if (Platform.OS === 'ios') return Linking.canOpenURL('instagram://')
    return (await Share.isPackageInstalled('com.instagram.android')).isInstalled
  },
  async openInInstagram(picture) {
    // On an iPhone it opens only what lies in the gallery.
    const url = Platform.OS === 'ios' ? await addToGallery(picture) : (await download(picture)).uri
    await Share.shareSingle({ social: Social.Instagram, url, type: 'image/*' })
  },
}
