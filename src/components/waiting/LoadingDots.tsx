import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import loadingDotsAnimation from '@/assets/animations/loadingDots.json'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { loadingRole } from '@/platform/screenReader/loadingRole'

/** Three dots that swell in turn: more rows are on their way. */
export function LoadingDots({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View {...loadingRole}>
      <Icon type="lottie" lottieSource={loadingDotsAnimation} style={[styles.dots, style]} />
    </View>
  )
}

const styles = StyleSheet.create({
  dots: { width: pt(72), height: pt(32), backgroundColor: 'transparent' },
})
