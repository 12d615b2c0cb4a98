import { type Directory, File, Paths } from 'expo-file-system'
import { Asset } from 'expo-media-library'
import { Linking, Platform } from 'react-native'
import Share, { Social } from 'react-native-share'
import { galleryAccess } from './galleryAccess'
import type { Pictures } from './pictures.types'

/** Two pictures saved at the same moment get files of their own. */
async function download(url: string, directory: Directory) {
  const name = `${Date.now()}${Math.floor(Math.random() * 1_000_000)}.jpg`
  return File.downloadFileAsync(url, new File(directory, name))
}

export const pictures: Pictures = {
  galleryAccess,
  async saveToGallery(url) {
    const file = await download(url, Paths.cache)
    await Asset.create(file.uri)
    file.delete()
  },
  async hasInstagram() {
    if (Platform.OS === 'ios') return Linking.canOpenURL('instagram://')
    return (await Share.isPackageInstalled('com.instagram.android')).isInstalled
  },
  async openInInstagram(url) {
    const file = await download(url, Paths.cache)
    await Share.shareSingle({
      social: Social.Instagram,
      url: `data:image/png;base64,${await file.base64()}`,
      type: 'image/*',
    })
  },
}
