import { PermissionsAndroid, Platform } from 'react-native'
import type { AskPermission } from './askPermission.types'

const ANDROID_13 = 33
const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE, CAMERA } = PermissionsAndroid.PERMISSIONS

const NEEDED = {
  images: READ_EXTERNAL_STORAGE,
  videos: READ_EXTERNAL_STORAGE,
  storage: WRITE_EXTERNAL_STORAGE,
  camera: CAMERA,
}

export const askPermission: AskPermission = async (wanted, ...why) => {
  const permission = NEEDED[wanted]
  // Newer systems have albums of their own to pick from, and turn the question for the storage down.
  const isOpenToAll = wanted !== 'camera' && Number(Platform.Version) >= ANDROID_13
  const isGranted = isOpenToAll || (await PermissionsAndroid.check(permission))
  return {
    permission,
    answer: isGranted
      ? 'granted'
      : await PermissionsAndroid.request(permission, ...why.map(reason => ({ ...reason, buttonPositive: 'OK' }))),
  }
}
