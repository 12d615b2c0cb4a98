import { Platform } from 'react-native'
import { noteDenial } from '@/core/androidPermissions'
import { leadToSettings } from '@/core/messages/leadToSettings'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showMention } from '@/core/messages/showMention'
import { pictures } from '@/platform/storage/pictures'
import { rootStore } from '@/store/rootStore'
import { tellNoCard } from './share'

const REFUSED_BEFORE = 'isCancleRequestAdroidPermission'
const NO_ACCESS = {
  title: 'Cannot Save Image',
  desc: 'To save images, tap on Settings to allow KELPA App to access your photos.',
}

/** The connection or the other app may refuse a picture: no mistake of ours, and the creator sees it. */
const worked = (step: Promise<void>) =>
  step.then(
    () => true,
    () => false,
  )

/** Hands a picture to Instagram. */
export async function shareIG(url: string) {
  if (!(await pictures.hasInstagram())) {
    void rootStore.dispatch(showMention({ mentionText: 'Please install the application' }))
  } else if (await mayAddToGallery()) {
    if (!(await worked(pictures.openInInstagram(url)))) rootStore.dispatch(tellNoCard)
  }
}

/** Saves a picture to the gallery, in a browser to the downloads. */
export async function downloadLocalImage(url: string) {
  if (!url || !(await mayAddToGallery())) return
  const isSaved = await worked(pictures.saveToGallery(url))
  void rootStore.dispatch(showMention({ mentionText: isSaved ? 'Card saved' : OFFLINEDESC.SAVEERROR, isUrgent: true }))
}

async function mayAddToGallery() {
  const access = await pictures.galleryAccess()
  const isBlocked = access === 'blocked'
  if (Platform.OS === 'android') await noteDenial(REFUSED_BEFORE, isBlocked, NO_ACCESS)
  else if (isBlocked) leadToSettings(NO_ACCESS)
  return access === 'granted'
}
