import type { ReactElement, ReactNode } from 'react'
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native'
import type { AnimatedStyle, SharedValue } from 'react-native-reanimated'

/** A scroll view whose content can be pulled down further once it is at its top. */
export interface PullAreaProps {
  /** Receives how far the finger has pulled. */
  pulled: SharedValue<number>
  onRelease: () => void
  style?: StyleProp<ViewStyle>
  /** Lies behind the scroll view. */
  header: ReactNode
  scrollView?: ReactElement<ScrollViewProps>
  scrollViewStyle: StyleProp<AnimatedStyle<ViewStyle>>
}
