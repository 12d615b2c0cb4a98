import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Dialog } from '@/components/overlays/Dialog'
import { Image } from '@/components/pictures/Image'
import { WINDOW } from '@/core/look/pt'

const CLOSE_UP = 2.5
const MOST = 5

/** One picture over the whole screen: pinch or double tap to zoom, drag to look around, tap to close. */
export function PictureViewer({ address, onClose }: { address?: string; onClose: () => void }) {
  const [shown, setShown] = useState(address)
  if (address && address !== shown) setShown(address)

  const scale = useSharedValue(1)
  const from = useSharedValue(1)
  const place = useSharedValue({ x: 0, y: 0 })
  const start = useSharedValue({ x: 0, y: 0 })

  useEffect(() => {
    if (!address) return
    scale.set(1)
    place.set({ x: 0, y: 0 })
  }, [address, scale, place])

  const pinch = Gesture.Pinch()
    .onBegin(() => from.set(scale.get()))
    .onChange(event => scale.set(Math.min(MOST, Math.max(1, from.get() * event.scale))))
    .onEnd(() => {
      if (scale.get() === 1) place.set(withTiming({ x: 0, y: 0 }))
    })

  const drag = Gesture.Pan()
    .onBegin(() => start.set(place.get()))
    .onChange(({ translationX, translationY }) => {
      const reachX = (WINDOW.width * (scale.get() - 1)) / 2
      const reachY = (WINDOW.height * (scale.get() - 1)) / 2
      place.set({
        x: Math.min(reachX, Math.max(-reachX, start.get().x + translationX)),
        y: Math.min(reachY, Math.max(-reachY, start.get().y + translationY)),
      })
    })

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      const isClose = scale.get() > 1
      scale.set(withTiming(isClose ? 1 : CLOSE_UP))
      if (isClose) place.set(withTiming({ x: 0, y: 0 }))
    })
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(onClose))

  const zoom = useAnimatedStyle(() => ({
    transform: [{ translateX: place.get().x }, { translateY: place.get().y }, { scale: scale.get() }],
  }))

  return (
    <Dialog
      visible={address !== undefined}
      accessibilityLabel="Page of the lesson"
      onBack={onClose}
      overlayColor="#000"
      style={styles.box}
    >
      <GestureDetector gesture={Gesture.Simultaneous(pinch, drag, Gesture.Exclusive(doubleTap, tap))}>
        <Animated.View style={zoom}>
          <Image source={{ uri: shown }} style={styles.picture} />
        </Animated.View>
      </GestureDetector>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: 0, backgroundColor: 'transparent' },
  picture: { width: WINDOW.width, height: WINDOW.height },
})
