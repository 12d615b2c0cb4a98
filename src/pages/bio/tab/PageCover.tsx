import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { Logo } from '@/components/pictures/Logo'
import { COLORS } from '@/core/look/styles'

/** The picture that the service has made of a page; the app's name until there is one. */
export const PageCover = ({ address, style }: { address?: string; style: StyleProp<ViewStyle> }) => (
  <View style={[styles.cover, style]}>
    {address ? <Image source={{ uri: address }} resizeMode="cover" style={styles.picture} /> : <Logo width={280} />}
  </View>
)

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: COLORS.gary2 },
  picture: { width: '100%', height: '100%' },
})
