import { leadToSettings, type Reason } from '@/core/messages/leadToSettings'
import { StorageUtil } from '@/core/storage/StorageUtil'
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

function request(wanted: 'images' | 'videos' | 'camera', reason: Reason, callback: () => void) {
  if (!askPermission) return callback()
  askPermission(wanted)
    .then(({ permission, answer }) =>
      answer === 'granted' ? callback() : noteDenial(permission, answer === 'never_ask_again', reason),
    )
    .catch(() => {})
}

/**
 * After a refusal for good Android asks no more. The first time its own dialog has said enough; from the next attempt on
 * the app leads to the settings. The device remembers it under `mark`.
 */
export async function noteDenial(mark: string, isForGood: boolean, reason: Reason) {
  const wasForGood = (await StorageUtil.get(mark)) === 1
  await StorageUtil.save(mark, isForGood ? 1 : 0)
  if (isForGood && wasForGood) leadToSettings(reason)
}
