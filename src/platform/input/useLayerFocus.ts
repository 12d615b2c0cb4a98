import { useLayoutEffect } from 'react'
import { Keyboard } from 'react-native'
import type { LayerFocus } from './useLayerFocus.types'

/** Phones are told by the layer's own properties; only the keyboard stays up by itself. */
export function useLayerFocus({ takesFocus }: LayerFocus) {
  useLayoutEffect(() => {
    if (!takesFocus) return
    Keyboard.dismiss()
    return () => Keyboard.dismiss() // a field of its own may have had it up
  }, [takesFocus])
}
