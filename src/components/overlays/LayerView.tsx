import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLayerFocus } from '@/platform/input/useLayerFocus'

/** Within it a second tap belongs to the first one. */
const DOUBLE_TAP = 300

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
  const isNew = useIsNew(modal)
  useLayerFocus({ layer, covered: unreachable, hidden, takesFocus: modal })

  return (
    <View
      ref={layer}
      tabIndex={modal ? -1 : undefined}
      style={[styles.layer, unreachable && styles.unreachable, { zIndex, opacity: hidden ? 0 : 1 }]}
      aria-hidden={unreachable}
    >
      {children}
      {isNew && <View style={StyleSheet.absoluteFill} />}
    </View>
  )
}

/** True for a moment after a layer has opened: the rest of the double tap that opened it must not press anything there. */
function useIsNew(isOpen: boolean) {
  const [isKnown, setIsKnown] = useState(false)
  if (!isOpen && isKnown) setIsKnown(false)

  useEffect(() => {
    if (!isOpen) return
    const timer = setTimeout(() => setIsKnown(true), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [isOpen])

  return isOpen && !isKnown
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  unreachable: { pointerEvents: 'none' },
})
