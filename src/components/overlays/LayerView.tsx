import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { noteTap } from '@/core/lastTap'
import { useLayerFocus } from '@/platform/input/useLayerFocus'
import { InReach } from '@/platform/screenReader/readerPlace'

interface LayerViewProps {
  /** Something above takes the touches, the keyboard and the screen reader. */
  covered: boolean
  /** Takes them itself. */
  modal?: boolean
  hidden?: boolean
  zIndex?: number
  /** At a screen reader's gesture for going back. */
  onBack?: () => void
  children: ReactNode
}

/** One of the planes that the app is drawn on: its screens, or a sheet, dialog or toast above them. */
export function LayerView({ covered, modal = false, hidden = false, zIndex, onBack, children }: LayerViewProps) {
  const layer = useRef<View>(null)
  const unreachable = covered || hidden
  useLayerFocus({ layer, covered: unreachable, hidden, takesFocus: modal })

  return (
    <View
      ref={layer}
      tabIndex={modal ? -1 : undefined}
      style={[styles.layer, unreachable && styles.unreachable, { zIndex, opacity: hidden ? 0 : 1 }]}
      aria-hidden={unreachable}
      onAccessibilityEscape={onBack}
      onStartShouldSetResponderCapture={event => {
        noteTap(event)
        return false
      }}
    >
      <InReach.Provider value={!unreachable}>{children}</InReach.Provider>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  unreachable: { pointerEvents: 'none' },
})
