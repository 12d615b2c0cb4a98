import { PermissionsAndroid, Platform } from 'react-native'
import type { AskPermission } from './askPermission.types'

const ANDROID_13 = 33
const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE, READ_MEDIA_IMAGES, READ_MEDIA_VIDEO, CAMERA } =
  PermissionsAndroid.PERMISSIONS

export const askPermission: AskPermission = async (wanted, ...why) => {
  const hasMediaPermissions = Number(Platform.Version) >= ANDROID_13
  const permission = {
    images: hasMediaPermissions ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE,
    videos: hasMediaPermissions ? READ_MEDIA_VIDEO : READ_EXTERNAL_STORAGE,
    camera: CAMERA,
    storage: WRITE_EXTERNAL_STORAGE,
  }[wanted]
  const isGranted = await PermissionsAndroid.check(permission)
  return {
    permission,
    answer: isGranted
      ? 'granted'
      : await PermissionsAndroid.request(permission, ...why.map(reason => ({ ...reason, buttonPositive: 'OK' }))),
  }
}
