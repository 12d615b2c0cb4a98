import ImageUp from 'lucide-react-native/icons/image-up'
import X from 'lucide-react-native/icons/x'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { LoadingLayer } from '@/components/overlays/LoadingLayer'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { requestAndroidImagePermissions } from '@/core/androidPermissions'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

interface PictureTileProps {
  /** What the picture is to the page. */
  name: string
  address: string
  isLoading?: boolean
  /** Called once the app may read the gallery. */
  onChoose: () => void
  /** At the press itself. */
  onPress: () => void
  onRemove: () => void
  /** Its size. */
  style: StyleProp<ViewStyle>
}

/** One of the page's pictures, or the place to bring one. */
export function PictureTile({
  name,
  address,
  isLoading = false,
  onPress,
  onChoose,
  onRemove,
  style,
}: PictureTileProps) {
  return (
    <View style={[styles.tile, style]}>
      {address ? (
        <Image source={{ uri: address }} resizeMode="cover" accessibilityLabel={name} style={styles.picture} />
      ) : (
        <DefaultButton
          accessibilityLabel={`Upload ${name.toLowerCase()}`}
          onPress={() => {
            onPress()
            requestAndroidImagePermissions(onChoose)
          }}
          style={styles.upload}
        >
          <Vector icon={ImageUp} size={pt(76)} color={COLORS.gray14} />
        </DefaultButton>
      )}
      {isLoading && <LoadingLayer style={styles.picture} />}
      {!!address && !isLoading && (
        <DefaultButton
          accessibilityLabel={`Remove ${name.toLowerCase()}`}
          hitSlop={12}
          onPress={onRemove}
          style={styles.remove}
        >
          <Vector icon={X} size={pt(24)} color={COLORS.white} />
        </DefaultButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tile: { borderRadius: pt(8), backgroundColor: COLORS.gray8 },
  picture: { width: '100%', height: '100%', borderRadius: pt(8), overflow: 'hidden' },
  upload: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: pt(-4),
    right: pt(-4),
    width: pt(36),
    height: pt(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(18),
    backgroundColor: COLORS.weightBlack,
  },
})
