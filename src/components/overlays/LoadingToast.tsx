import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import loadingAnimation from '@/assets/animations/loading.json'
import { Icon } from '@/components/pictures/Icon'
import { useInFront } from '@/components/screens/useInFront'
import { pt } from '@/core/look/pt'
import { useAppSelector } from '@/store/rootStore'
import { Overlay } from './Overlay'

interface LoadingToastProps {
  /** Follows `visible` instead of the app's loading flag. */
  modal?: boolean
  visible?: boolean
  style?: StyleProp<ViewStyle>
}

/** A layer over the whole screen that takes every touch while something loads. */
export function LoadingToast({ modal, visible, style }: LoadingToastProps) {
  const isInFront = useInFront()
  const isLoading = useAppSelector(state => state.loading.loadingVisible)
  if (!isInFront || !(modal ? visible : isLoading)) return null

  return (
    <Overlay modal>
      <View role="progressbar" aria-label="Loading" style={[styles.layer, style]}>
        <Icon type="lottie" lottieSource={loadingAnimation} style={styles.animation} />
      </View>
    </Overlay>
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
