import { type ReactNode, useEffect } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { pt, WINDOW } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { handOffScroll } from '@/platform/input/handOffScroll'
import { swallowClick } from '@/platform/input/swallowClick'
import { LayerName, layerRole } from '@/platform/screenReader/LayerName'
import { KeyboardRoom } from './KeyboardRoom'
import { Overlay } from './Overlay'
import type { Layer } from './OverlayHost'
import { usePresence } from './usePresence'

const SWIPE_OUT = 60

/** Which way each side lies, across and down. */
const SIDES = { left: [-1, 0], right: [1, 0], top: [0, -1], bottom: [0, 1] } as const
const SWIPES = { left: SIDES.left, right: SIDES.right, up: SIDES.top, down: SIDES.bottom } as const

export interface DialogProps {
  visible: boolean
  /** What the dialog is about, for screen readers. */
  accessibilityLabel?: string
  /** Without these two only the dialog's own buttons close it. */
  onTouchOutside?: () => void
  /** At the back button and the Escape key. */
  onBack?: () => void
  /** Fades in when not given. */
  slideFrom?: keyof typeof SIDES
  swipeDirection?: keyof typeof SWIPES | (keyof typeof SWIPES)[]
  onSwipeOut?: () => void
  duration?: number
  overlayColor?: string
  level?: Layer['level']
  /** Of the dialog's box. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export function DialogBox({
  visible,
  accessibilityLabel = 'Dialog',
  onTouchOutside,
  onBack = onTouchOutside,
  slideFrom,
  swipeDirection = [],
  onSwipeOut,
  duration = 200,
  overlayColor = 'rgba(0,0,0,0.5)',
  level,
  style,
  children,
}: DialogProps) {
  const { present, progress } = usePresence(visible, duration)
  const moved = useSharedValue({ x: 0, y: 0 })
  useEffect(() => {
    if (visible) moved.set({ x: 0, y: 0 }) // the last swipe may have left it aside
  }, [visible, moved])

  const [across, down] = slideFrom ? SIDES[slideFrom] : [0, 0]
  const boxMotion = useAnimatedStyle(() => ({
    opacity: slideFrom ? 1 : progress.get(),
    transform: [
      { translateX: across * (1 - progress.get()) * WINDOW.width + moved.get().x },
      { translateY: down * (1 - progress.get()) * WINDOW.height + moved.get().y },
      { scale: slideFrom ? 1 : 0.95 + 0.05 * progress.get() },
    ],
  }))
  const overlayMotion = useAnimatedStyle(() => ({ opacity: progress.get() }))

  const swipes = [swipeDirection].flat().map(direction => SWIPES[direction])
  const swipe = Gesture.Pan()
    .enabled(onSwipeOut !== undefined)
    .onChange(({ translationX, translationY }) => {
      const way = swipes.find(([x, y]) => x * translationX + y * translationY > 0)
      moved.set(way ? { x: way[0] && translationX, y: way[1] && translationY } : { x: 0, y: 0 })
    })
    .onEnd(() => {
      scheduleOnRN(swallowClick)
      const { x, y } = moved.get()
      if (onSwipeOut && Math.hypot(x, y) > SWIPE_OUT) scheduleOnRN(onSwipeOut)
      else moved.set(withSpring({ x: 0, y: 0 }))
    })

  if (!present) return null

  return (
    <Overlay modal={visible} level={level} onBack={onBack}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }, overlayMotion]} />
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onTouchOutside} />
      <View ref={handOffScroll} style={styles.middle}>
        <GestureDetector gesture={swipe} touchAction={onSwipeOut ? 'none' : 'auto'}>
          <Animated.View
            {...layerRole(accessibilityLabel, level === 'alert' ? 'alertdialog' : 'dialog')}
            style={[styles.box, style, boxMotion]}
          >
            <LayerName name={accessibilityLabel} isOpen={visible}>
              {children}
            </LayerName>
          </Animated.View>
        </GestureDetector>
      </View>
      <KeyboardRoom />
    </Overlay>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', pointerEvents: 'box-none' },
  box: {
    maxWidth: '100%',
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: pt(12),
    backgroundColor: COLORS.white,
  },
})
