import type { StyleProp, ViewStyle } from 'react-native'

export interface AppleAuthButtonProps {
  /** Once Apple has confirmed who it is; everything else ends silently. */
  callBack: (answer: { authorizationCode: string }) => void
  cornerRadius?: number
  style?: StyleProp<ViewStyle>
}
