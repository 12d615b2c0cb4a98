import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import loadingAnimation from '@/assets/animations/loading.json'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { loadingRole } from '@/platform/screenReader/loadingRole'

/** Covers the box that it stands in, and takes its touches, while something loads there. */
export function LoadingLayer({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View {...loadingRole} style={[styles.layer, style]}>
      <Icon type="lottie" lottieSource={loadingAnimation} style={styles.animation} />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  animation: { width: pt(140), height: pt(140) },
})
