import { Camera } from 'expo-camera'
import type { AskForCamera } from './cameraAccess.types'

export const askForCamera: AskForCamera = async () => {
  const known = await Camera.getCameraPermissionsAsync()
  const { granted } = known.granted ? known : await Camera.requestCameraPermissionsAsync()
  return granted ? 'authorized' : 'denied'
}
