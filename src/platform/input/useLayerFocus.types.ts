import type { RefObject } from 'react'
import type { View } from 'react-native'

export interface LayerFocus {
  layer: RefObject<View | null>
  /** Something above has the keyboard and the screen reader to itself. */
  covered: boolean
  hidden: boolean
  /** Takes the focus when it opens and gives it back when it closes. */
  takesFocus: boolean
}
