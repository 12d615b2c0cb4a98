import { type ReactNode, useRef } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { useLayerFocus } from '@/platform/input/useLayerFocus'
import { DoubleTapGuard } from './DoubleTapGuard'

interface LayerViewProps {
  /** Something above takes the touches, the keyboard and the screen reader. */
  covered: boolean
  /** Takes them itself. */
  modal?: boolean
  hidden?: boolean
  zIndex?: number
  /** Gets where each touch begins, whatever it presses. */
  onTouch?: (event: GestureResponderEvent) => void
  children: ReactNode
}

/** One of the planes that the app is drawn on: its screens, or a sheet, dialog or toast above them. */
export function LayerView({ covered, modal = false, hidden = false, zIndex, onTouch, children }: LayerViewProps) {
  const layer = useRef<View>(null)
  const unreachable = covered || hidden
  useLayerFocus({ layer, covered: unreachable, hidden, takesFocus: modal })

  return (
    <View
      ref={layer}
      tabIndex={modal ? -1 : undefined}
      style={[styles.layer, unreachable && styles.unreachable, { zIndex, opacity: hidden ? 0 : 1 }]}
      aria-hidden={unreachable}
      onStartShouldSetResponderCapture={event => {
        onTouch?.(event)
        return false
      }}
    >
      {children}
      {modal && <DoubleTapGuard />}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  unreachable: { pointerEvents: 'none' },
})
