import { Platform } from 'react-native'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showMention } from '@/core/messages/showMention'
import { showModal } from '@/core/messages/showModal'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { pictures } from '@/platform/storage/pictures'
import { appBridge } from '@/platform/system/appBridge'
import { rootStore } from '@/store/rootStore'
import { tellNoCard } from './share'

/** Whether Android has refused for good before: the first time its own dialog said enough. */
const REFUSED_BEFORE = 'isCancleRequestAdroidPermission'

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
  let needsSettings = access === 'blocked'
  if (Platform.OS === 'android') {
    needsSettings &&= (await StorageUtil.get(REFUSED_BEFORE)) === 1
    await StorageUtil.save(REFUSED_BEFORE, access === 'blocked' ? 1 : 0)
  }
  if (needsSettings) {
    showModal({
      title: 'Cannot Save Image',
      desc: 'To save images, tap on Settings to allow KELPA App to access your photos.',
      okText: 'Settings',
      onOk: () => appBridge.openNetworkSettings(),
    })
  }
  return access === 'granted'
}
