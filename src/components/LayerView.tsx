import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLayerFocus } from '@/platform/useLayerFocus'

interface LayerViewProps {
  /** Something above takes the touches, the keyboard and the screen reader. */
  covered: boolean
  /** Takes them itself. */
  modal?: boolean
  hidden?: boolean
  zIndex?: number
  children: ReactNode
}

/** One of the planes that the app is drawn on: its screens, or a sheet, dialog or toast above them. */
export function LayerView({ covered, modal = false, hidden = false, zIndex, children }: LayerViewProps) {
  const layer = useRef<View>(null)
  const unreachable = covered || hidden
  useLayerFocus({ layer, covered: unreachable, takesFocus: modal })

  return (
    <View
      ref={layer}
      tabIndex={modal ? -1 : undefined}
      style={[styles.layer, { zIndex, opacity: hidden ? 0 : 1, pointerEvents: unreachable ? 'none' : 'box-none' }]}
      accessibilityElementsHidden={unreachable}
      importantForAccessibility={unreachable ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', outlineWidth: 0 },
})
