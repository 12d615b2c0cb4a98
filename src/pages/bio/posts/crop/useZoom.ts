import { Gesture } from 'react-native-gesture-handler'
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

const MOST = 15

interface Size {
  width: number
  height: number
}

/**
 * Moves and zooms a picture under a frame, which it always fills. Places are measured from the frame's middle.
 * `picture` is the size in which it just covers the frame.
 */
export function useZoom(view: Size, frame: Size, picture: Size, isLocked: boolean) {
  const place = useSharedValue({ zoom: 1, x: 0, y: 0 })

  const show = (zoom: number, x: number, y: number) => {
    'worklet'
    const reachX = Math.max(0, (picture.width * zoom - frame.width) / 2)
    const reachY = Math.max(0, (picture.height * zoom - frame.height) / 2)
    place.set({
      zoom,
      x: Math.min(reachX, Math.max(-reachX, x)),
      y: Math.min(reachY, Math.max(-reachY, y)),
    })
  }

  /** What lies at this point of the view stays there. */
  const zoomAt = (point: { x: number; y: number }, factor: number) => {
    'worklet'
    const { zoom, x, y } = place.get()
    const next = Math.min(MOST, Math.max(1, zoom * factor))
    const fromMiddle = { x: point.x - view.width / 2, y: point.y - view.height / 2 }
    const growth = next / zoom
    show(next, fromMiddle.x - (fromMiddle.x - x) * growth, fromMiddle.y - (fromMiddle.y - y) * growth)
  }

  const drag = Gesture.Pan().onChange(({ changeX, changeY }) => {
    const { zoom, x, y } = place.get()
    show(zoom, x + changeX, y + changeY)
  })
  const pinch = Gesture.Pinch().onChange(({ focalX, focalY, scaleChange }) =>
    zoomAt({ x: focalX, y: focalY }, scaleChange),
  )

  return {
    gesture: Gesture.Simultaneous(drag.enabled(!isLocked), pinch.enabled(!isLocked)),
    zoomAt,
    style: useAnimatedStyle(() => {
      const { zoom, x, y } = place.get()
      return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] }
    }),
    /** What the frame shows, as fractions of the picture. */
    framed() {
      const { zoom, x, y } = place.get()
      const width = frame.width / (picture.width * zoom)
      const height = frame.height / (picture.height * zoom)
      return {
        x: (1 - width) / 2 - x / (picture.width * zoom),
        y: (1 - height) / 2 - y / (picture.height * zoom),
        width,
        height,
      }
    },
  }
}
