import { type ReactNode, useEffect, useState } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const CLOSE_UP = 2.5
const MOST = 5

interface ZoomableProps {
  width: number
  height: number
  /** Begins anew with each of them. */
  picture?: string
  onTap?: () => void
  children: ReactNode
}

/** Pinch or double tap to zoom, drag to look around. As long as it isn't zoomed, drags belong to what lies around it. */
export function Zoomable({ width, height, picture, onTap, children }: ZoomableProps) {
  const scale = useSharedValue(1)
  const from = useSharedValue(1)
  const place = useSharedValue({ x: 0, y: 0 })
  const start = useSharedValue({ x: 0, y: 0 })
  const [isClose, setIsClose] = useState(false)
  useAnimatedReaction(
    () => scale.get() > 1,
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setIsClose, now)
    },
  )

  useEffect(() => {
    if (!picture) return
    scale.set(1)
    place.set({ x: 0, y: 0 })
  }, [picture, scale, place])

  const pinch = Gesture.Pinch()
    .onBegin(() => from.set(scale.get()))
    .onChange(event => scale.set(Math.min(MOST, Math.max(1, from.get() * event.scale))))
    .onEnd(() => {
      if (scale.get() === 1) place.set(withTiming({ x: 0, y: 0 }))
    })

  const drag = Gesture.Pan()
    .enabled(isClose)
    .minDistance(1) // sooner than the pages that may lie around it
    .onBegin(() => start.set(place.get()))
    .onChange(({ translationX, translationY }) => {
      const reachX = (width * (scale.get() - 1)) / 2
      const reachY = (height * (scale.get() - 1)) / 2
      place.set({
        x: Math.min(reachX, Math.max(-reachX, start.get().x + translationX)),
        y: Math.min(reachY, Math.max(-reachY, start.get().y + translationY)),
      })
    })

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      const wasClose = scale.get() > 1
      scale.set(withTiming(wasClose ? 1 : CLOSE_UP))
      if (wasClose) place.set(withTiming({ x: 0, y: 0 }))
    })
  const tap = Gesture.Tap().onEnd(() => {
    if (onTap) scheduleOnRN(onTap)
  })

  const zoom = useAnimatedStyle(() => ({
    transform: [{ translateX: place.get().x }, { translateY: place.get().y }, { scale: scale.get() }],
  }))

  return (
    <GestureDetector
      gesture={Gesture.Simultaneous(pinch, drag, Gesture.Exclusive(doubleTap, tap))}
      touchAction={isClose ? 'none' : 'pan-y'}
    >
      <Animated.View style={zoom}>{children}</Animated.View>
    </GestureDetector>
  )
}
