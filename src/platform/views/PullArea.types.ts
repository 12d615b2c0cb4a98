import type { ReactElement, ReactNode } from 'react'
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native'

/** A scroll view that can be pulled down further once it is at its top, and so uncovers a header. */
export interface PullAreaProps {
  header: ReactNode
  headerHeight: number
  /** Where the content begins, if something lies over the top of the area. */
  top: number
  /** Keeps the header uncovered. */
  isHeld: boolean
  /** The finger has let go; `isFar` when the whole header had come out. */
  onRelease: (isFar: boolean) => void
  style?: StyleProp<ViewStyle>
  scrollView?: ReactElement<ScrollViewProps>
}

/** How much less than the finger the content moves. */
export const RESISTANCE = 0.5
