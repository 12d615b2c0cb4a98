import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { handOffScroll } from '@/platform/input/handOffScroll'
import { Overlay } from './Overlay'
import { useKeyboardHeight } from './useKeyboardHeight'
import { type SheetMotion, useSheetMotion } from './useSheetMotion'

export interface SheetProps extends SheetMotion {
  /** Tells the sheets of one screen apart. */
  id?: string
  /** Whether a touch beside it closes it. */
  closeOnTouchBackdrop?: boolean
  overlayColor?: string
  defaultOverlayOpacity?: number
  /** What the sheet is about, for screen readers. */
  accessibilityLabel?: string
  /** Of the panel. */
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A panel that comes up from the lower edge, as high as what it holds, and follows the finger down again.
 * Any list and any text field works in it.
 */
export function Sheet({
  id,
  closeOnTouchBackdrop = true,
  overlayColor = COLORS.weightBlack,
  defaultOverlayOpacity = 0.3,
  accessibilityLabel = 'Sheet',
  containerStyle,
  children,
  ...motion
}: SheetProps) {
  const { open, gestureEnabled = true } = motion
  const { position, present, drag, close, measure } = useSheetMotion(motion)
  const { top } = useSafeAreaInsets()
  const keyboardHeight = useKeyboardHeight()

  const panelMotion = useAnimatedStyle(() => ({ transform: [{ translateY: `${position.get() * 100}%` }] }))
  const overlayMotion = useAnimatedStyle(() => ({ opacity: defaultOverlayOpacity * (1 - position.get()) }))
  const keyboardRoom = useAnimatedStyle(() => ({ height: keyboardHeight.get() }))

  return (
    <Overlay modal={open} onBack={gestureEnabled || closeOnTouchBackdrop ? close : undefined}>
      <View style={[StyleSheet.absoluteFill, !present && styles.gone]}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: overlayColor }, overlayMotion]} />
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={closeOnTouchBackdrop ? close : undefined}
        />
        <View ref={handOffScroll} style={[styles.room, { paddingTop: top }]}>
          <GestureDetector gesture={drag}>
            <Animated.View
              id={id}
              role="dialog"
              aria-modal
              aria-label={accessibilityLabel}
              tabIndex={-1}
              onAccessibilityEscape={close}
              onLayout={measure}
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
