import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import loading from '@/assets/animations/loading.json'
import { Flex } from '@/components/Flex'
import { Icon } from '@/components/pictures/Icon'
import { useWait } from '@/components/screens/useWait'
import { pt } from '@/core/look/pt'
import { loadingRole } from '@/platform/screenReader/loadingRole'

interface LoadingPageProps {
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ViewStyle>
}

/** Stands in the place of a screen's content until its first data is there. */
export function LoadingPage({ style, iconStyle }: LoadingPageProps) {
  useWait(2000)
  return (
    <Flex style={[styles.page, style]}>
      <View {...loadingRole}>
        <Icon type="lottie" lottieSource={loading} style={[styles.animation, iconStyle]} />
      </View>
    </Flex>
  )
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', zIndex: 10000 },
  animation: { width: pt(140), height: pt(140), backgroundColor: 'transparent' },
})
