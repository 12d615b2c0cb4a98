import type { AnimationObject } from 'lottie-react-native'
import type { StyleProp, ViewStyle } from 'react-native'

export type LottieSource = Omit<AnimationObject, 'assets' | 'layers'> & { assets?: object[]; layers: object[] }

export interface LottieProps {
  source: LottieSource
  style?: StyleProp<ViewStyle>
}
