import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { type CameraViewProps, PHOTO_QUALITY } from './CameraView.types'

/** Browsers give less when they are not asked. */
const SHARP = { width: { ideal: 1920 }, height: { ideal: 1080 } }

export function CameraView({ ref, position, onReady, style }: CameraViewProps) {
  const video = useRef<HTMLVideoElement>(null)
  const starting = useRef<Promise<void>>(undefined)
  const tellReady = useEffectEvent(onReady)

  useEffect(() => {
    let isOver = false
    let stream: MediaStream | undefined
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop()
    }

    async function start() {
      const facingMode = position === 'front' ? 'user' : 'environment'
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode, ...SHARP } })
      const screen = video.current
      if (isOver || !screen) return stop()
      screen.srcObject = stream
      await screen.play()
      if (!isOver) tellReady()
    }
    starting.current = start()
    // Without a camera, or without the permission, it stays black.
    starting.current.catch(() => {})

    return () => {
      isOver = true
      stop()
    }
  }, [position])

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      await starting.current // the other camera, which was just chosen
      return video.current ? photoOf(video.current) : ''
    },
  }))

  return (
    <View style={style}>
      <video
        ref={video}
        muted
        playsInline
        style={{
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          // One sees oneself as in a mirror.
          transform: position === 'front' ? 'scaleX(-1)' : undefined,
        }}
      />
    </View>
  )
}

async function photoOf(video: HTMLVideoElement) {
  const canvas = document.createElement('canvas')
  canvas.width = video.videoWidth
  canvas.height = video.videoHeight
  canvas.getContext('2d')?.drawImage(video, 0, 0)
  const photo = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', PHOTO_QUALITY))
  if (!photo) throw new Error('The camera shows nothing yet.')
  return URL.createObjectURL(photo)
}
