import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { tellUnreadable } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { isIphoneX, screenH, screenW } from '@/core/look/screen'
import { useWheel } from '@/platform/input/useWheel'
import { cutPicture } from '@/platform/media/cutPicture'
import { CachedImage } from '@/platform/views/CachedImage'
import { ALL_RATIO, type CropFrame } from './cropFrames'
import { useZoom } from './useZoom'
import { Veil } from './Veil'

export interface CropperHandle {
  /** The file with what the frame shows, the same one until that changes; an empty text while there is nothing to cut. */
  onCrop: () => Promise<string>
}

interface CropperProps {
  uri?: string
  /** A frame of `ALL_RATIO`. */
  type?: number
  /** Without a panel at the bottom of the screen. */
  isFull?: boolean
  /** What is being saved stays as it is. */
  isLocked?: boolean
  ref?: Ref<CropperHandle>
}

const PANEL = 200
const TOP = Platform.OS === 'ios' ? (isIphoneX() ? 30 : 15) : 5

/** A picture that is moved and zoomed under a frame. Give it a new `key` with another frame or picture. */
export function HOCImageCropper({ uri = '', type = 0, isFull = false, isLocked = false, ref }: CropperProps) {
  const view = { width: screenW, height: screenH - (isFull ? 0 : PANEL) }
  const frame = fitInto(view, ALL_RATIO[type] ?? SQUARE)
  const [size, setSize] = useState<{ width: number; height: number }>()
  const picture = size ? cover(frame, size) : frame
  const zoom = useZoom(view, frame, picture, isLocked)

  const area = useRef<View>(null)
  useWheel(area, (at, way) => !isLocked && zoom.zoomAt(at, Math.exp(-way / WHEEL)))
  const cut = useRef({ part: '', path: '' })
  useImperativeHandle(ref, () => ({
    async onCrop() {
      if (!size) return ''
      const part = zoom.framed()
      const name = JSON.stringify(part)
      if (cut.current.part !== name) cut.current = { part: name, path: await cutPicture(uri, part).catch(giveUp) }
      return cut.current.path
    },
  }))

  const moveOn = useMoveOn()
  /** There is nothing to cut. */
  function giveUp() {
    tellUnreadable()
    moveOn(screen => screen.goBack())
    return ''
  }

  return (
    <View style={styles.ground}>
      <GestureDetector gesture={zoom.gesture} touchAction="none">
        <View ref={area} collapsable={false} style={[styles.view, view]}>
          <Animated.View style={[picture, zoom.style]}>
            <CachedImage
              source={{ uri }}
              fit="fill"
              priority="high"
              isZoomed
              style={styles.picture}
              onLoad={setSize}
              onError={giveUp}
            />
          </Animated.View>
          <View style={styles.veil} pointerEvents="none">
            <Veil {...view} frame={frame} />
          </View>
        </View>
      </GestureDetector>
    </View>
  )
}

const SQUARE: CropFrame = { width: 594, height: 594, shape: 'square' }
/** Pixels of the wheel that zoom by the factor e. */
const WHEEL = 400

/** A frame in device units, smaller in the same proportions where the screen is too low for it. */
function fitInto(view: { height: number }, { width, height, shape }: CropFrame): CropFrame {
  const scale = Math.min(1, view.height / pt(height))
  return { width: pt(width) * scale, height: pt(height) * scale, shape }
}

function cover(frame: CropFrame, size: { width: number; height: number }) {
  const scale = Math.max(frame.width / size.width, frame.height / size.height)
  return { width: size.width * scale, height: size.height * scale }
}

const styles = StyleSheet.create({
  ground: { flex: 1, paddingTop: TOP, backgroundColor: '#000' },
  view: { justifyContent: 'center', alignItems: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  veil: StyleSheet.absoluteFill,
})
