import { CameraView as PhoneCamera } from 'expo-camera'
import { useImperativeHandle, useRef } from 'react'
import { type CameraViewProps, PHOTO_QUALITY } from './CameraView.types'

export function CameraView({ ref, position, onReady, style }: CameraViewProps) {
  const camera = useRef<PhoneCamera>(null)

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await camera.current?.takePictureAsync({ quality: PHOTO_QUALITY, exif: false })
      return photo?.uri ?? ''
    },
  }))

  return <PhoneCamera ref={camera} facing={position} flash="off" onCameraReady={onReady} style={style} />
}
