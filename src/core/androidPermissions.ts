import { showModal } from '@/core/messages/showModal'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { appBridge } from '@/platform/system/appBridge'
import { askPermission } from '@/platform/system/askPermission'

const ALBUM = {
  title: 'Albun permission needed',
  desc: 'Please grant permissions in Settings for Kelpa app to access your album and upload images/videos.',
}
const CAMERA = {
  title: 'Camera permission needed',
  desc: 'Please grant permissions in Settings for Kelpa app to access your camera.',
}

/** Calls back once the app may read the album's pictures; at once where nobody has to be asked. */
export const requestAndroidImagePermissions = (callback: () => void) => request('images', ALBUM, callback)
export const requestAndroidVideoPermissions = (callback: () => void) => request('videos', ALBUM, callback)
export const requestAndroidCAMERAPermissions = (callback: () => void) => request('camera', CAMERA, callback)

function request(wanted: 'images' | 'videos' | 'camera', reason: typeof ALBUM, callback: () => void) {
  if (!askPermission) return callback()
  askPermission(wanted)
    .then(async ({ permission, answer }) => {
      if (answer === 'granted') return callback()
      // After a refusal for good the system asks no more: from the next attempt on the app tells the way.
      const refusedBefore = answer === 'never_ask_again' && (await StorageUtil.get(permission)) === 1
      if (refusedBefore) {
        showModal({ ...reason, okText: 'Settings', onOk: () => appBridge.openNetworkSettings() })
      } else {
        await StorageUtil.save(permission, answer === 'never_ask_again' ? 1 : 0)
      }
    })
    .catch(() => {})
}
