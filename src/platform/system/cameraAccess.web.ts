import type { AskForCamera } from './cameraAccess.types'

/** A browser asks when the camera is first used. Where there is none, nobody has refused it. */
export const askForCamera: AskForCamera = async () => {
  try {
    // Not every browser knows this name.
    const known = await navigator.permissions.query({ name: 'camera' }).catch(() => undefined)
    if (known?.state === 'granted') return 'authorized'
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    for (const track of stream.getTracks()) track.stop()
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError') return 'denied'
  }
  return 'authorized'
}
