import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import loadingDotsAnimation from '@/assets/animations/loadingDots.json'
import { pt } from '@/core/pt'
import { Icon } from './Icon'

/** Three dots that swell in turn: more rows are on their way. */
export function LoadingDots({ style }: { style?: StyleProp<ViewStyle> }) {
  return <Icon type="lottie" lottieSource={loadingDotsAnimation} style={[styles.dots, style]} />
}

const styles = StyleSheet.create({
  dots: { width: pt(72), height: pt(32), backgroundColor: 'transparent' },
})
