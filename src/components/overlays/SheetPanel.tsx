import { Activity, type ReactNode, type Ref, useImperativeHandle } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { handOffScroll } from '@/platform/input/handOffScroll'
import { LayerName, layerRole } from '@/platform/screenReader/LayerName'
import { KeyboardRoom } from './KeyboardRoom'
import { EdgeHost } from './OverEdge'
import { FingerTaken } from './OwnDrag'
import { type SheetMotion, useSheetMotion } from './useSheetMotion'

export interface SheetPanelProps extends SheetMotion {
  /** Closes it as a touch beside it does. */
  ref: Ref<() => void>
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

/** As high as what it holds, it follows the finger down. Any list and any text field works in it. */
export function SheetPanel({
  ref,
  id,
  closeOnTouchBackdrop = true,
  overlayColor = COLORS.weightBlack,
  defaultOverlayOpacity = 0.3,
  accessibilityLabel = 'Sheet',
  containerStyle,
  children,
  ...motion
}: SheetPanelProps) {
  const { position, shade, isFilled, drag, isFingerTaken, close, measure } = useSheetMotion(motion)
  const { top } = useSafeAreaInsets()
  useImperativeHandle(ref, () => close)

  const panelMotion = useAnimatedStyle(() => ({ transform: [{ translateY: `${position.get() * 100}%` }] }))
  const overlayMotion = useAnimatedStyle(() => ({
    opacity: defaultOverlayOpacity * Math.max(shade.get(), 1 - position.get()),
  }))

  return (
    <>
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
            {...layerRole(accessibilityLabel)}
            id={id}
            onLayout={measure}
            style={[styles.frame, panelMotion]}
          >
            <FingerTaken.Provider value={isFingerTaken}>
              <EdgeHost>
                <View style={[styles.panel, containerStyle]}>
                  <View style={styles.header}>
                    <View style={styles.handle} />
                  </View>
                  <Activity mode={isFilled ? 'visible' : 'hidden'}>
                    <LayerName name={accessibilityLabel} isOpen={motion.open}>
                      {children}
                    </LayerName>
                  </Activity>
                </View>
              </EdgeHost>
            </FingerTaken.Provider>
          </Animated.View>
        </GestureDetector>
        <KeyboardRoom />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  frame: { maxHeight: '100%', flexShrink: 1 },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
    borderTopLeftRadius: pt(24),
    borderTopRightRadius: pt(24),
  },
  header: { height: pt(40), justifyContent: 'center', alignItems: 'center' },
  handle: { width: pt(90), height: pt(5), borderRadius: pt(5), backgroundColor: '#ddd' },
})
