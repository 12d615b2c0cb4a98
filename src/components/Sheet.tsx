import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { pt } from '@/core/pt'
import { COLORS } from '@/core/styles'
import { handOffScroll } from '@/platform/handOffScroll'
import { swallowClick } from '@/platform/swallowClick'
import { Overlay } from './Overlay'
import { useInFront } from './useInFront'
import { useKeyboardHeight } from './useKeyboardHeight'

const DURATION = 300
/** Let go below this part of its height, or thrown down, the sheet closes. */
const TOO_LOW = 0.35
const THROWN = 800

export interface SheetProps {
  open: boolean
  /** Whether a drag down closes it. */
  gestureEnabled?: boolean
  /** Whether a touch beside it closes it. */
  closeOnTouchBackdrop?: boolean
  overlayColor?: string
  defaultOverlayOpacity?: number
  /** What the sheet is about, for screen readers. */
  accessibilityLabel?: string
  onBeforeShow?: () => void
  onOpen?: () => void
  /** Once it has gone, whatever closed it. */
  onClose?: () => void
  /** At every move, from 1 (just below the screen) to 0 (fully up). */
  onPositionChanged?: (position: number) => void
  /** Of the panel. */
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A panel that comes up from the lower edge, as high as what it holds, and follows the finger down again.
 * It moves without React: nothing is drawn anew while it is dragged.
 */
export function Sheet({
  open,
  gestureEnabled = true,
  closeOnTouchBackdrop = true,
  overlayColor = COLORS.weightBlack,
  defaultOverlayOpacity = 0.3,
  accessibilityLabel,
  onBeforeShow,
  onOpen,
  onClose,
  onPositionChanged,
  containerStyle,
  children,
}: SheetProps) {
  const { top } = useSafeAreaInsets()
  const isInFront = useInFront()
  const keyboardHeight = useKeyboardHeight()
  const height = useSharedValue(1)
  /** The part of the panel that is still below the screen. */
  const position = useSharedValue(1)
  const grabbedAt = useSharedValue(0)

  // drawn until it has gone
  const [present, setPresent] = useState(open)
  if (open && !present) setPresent(true)

  const isShown = useRef(false)
  const arrive = (goal: 0 | 1) => {
    if (goal === 0) return onOpen?.()
    isShown.current = false
    setPresent(false)
    onClose?.()
  }
  const moveTo = (goal: 0 | 1) => {
    'worklet'
    const duration = isInFront ? DURATION : 0
    position.set(
      withTiming(goal, { duration, easing: Easing.out(Easing.cubic) }, done => {
        if (done) scheduleOnRN(arrive, goal)
      }),
    )
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when it is told to open or close
  useEffect(() => {
    if (open) {
      isShown.current = true
      onBeforeShow?.()
      moveTo(0)
    } else if (isShown.current) moveTo(1)
  }, [open])

  const drag = Gesture.Pan()
    .enabled(gestureEnabled)
    .activeOffsetY(10)
    .failOffsetY(-10)
    .failOffsetX([-15, 15])
    .onStart(() => grabbedAt.set(position.get()))
    .onChange(({ translationY }) => {
      position.set(Math.min(1, Math.max(0, grabbedAt.get() + translationY / height.get())))
    })
    .onEnd(({ velocityY }) => {
      scheduleOnRN(swallowClick)
      moveTo(velocityY > THROWN || (velocityY >= 0 && position.get() > TOO_LOW) ? 1 : 0)
    })

  useAnimatedReaction(
    () => position.get(),
    (now, before) => {
      if (onPositionChanged && now !== before) scheduleOnRN(onPositionChanged, now)
    },
  )

  const panelMotion = useAnimatedStyle(() => ({ transform: [{ translateY: `${position.get() * 100}%` }] }))
  const overlayMotion = useAnimatedStyle(() => ({ opacity: defaultOverlayOpacity * (1 - position.get()) }))
  const keyboardRoom = useAnimatedStyle(() => ({ height: keyboardHeight.get() }))

  return (
    <Overlay modal={open} onBack={gestureEnabled || closeOnTouchBackdrop ? () => moveTo(1) : undefined}>
      <View style={[StyleSheet.absoluteFill, !present && styles.gone]}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }, overlayMotion]} />
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={closeOnTouchBackdrop ? () => moveTo(1) : undefined}
        />
        <View ref={handOffScroll} style={[styles.room, { paddingTop: top }]}>
          <GestureDetector gesture={drag}>
            <Animated.View
              role="dialog"
              aria-modal
              aria-label={accessibilityLabel}
              tabIndex={-1}
              onAccessibilityEscape={() => moveTo(1)}
              onLayout={event => height.set(event.nativeEvent.layout.height)}
              style={[styles.panel, containerStyle, panelMotion]}
            >
              <View style={styles.header}>
                <View style={styles.handle} />
              </View>
              {children}
            </Animated.View>
          </GestureDetector>
          <Animated.View style={keyboardRoom} />
        </View>
      </View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  gone: { display: 'none' },
  room: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    maxHeight: '100%',
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
    borderTopLeftRadius: pt(24),
    borderTopRightRadius: pt(24),
  },
  header: { height: pt(40), justifyContent: 'center', alignItems: 'center' },
  handle: { width: pt(90), height: pt(5), borderRadius: pt(5), backgroundColor: '#ddd' },
})
