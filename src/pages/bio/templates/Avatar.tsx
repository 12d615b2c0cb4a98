import { StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { DefaultButton } from '@/components/DefaultButton'
import { Image } from '@/components/Image'
import { useEditorPreview } from '@/components/useEditorPreview'
import type { TemplateNode } from '@/types/template'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { isDefaultAvatar } from '@/utils/template/defaultPictures'

interface AvatarProps {
  node?: TemplateNode
  /** Width to ask the media store for. */
  size: number
  resizeMode: 'cover' | 'contain'
  /** The frame. */
  style: ViewStyle
  onPress: () => void
}

/** The creator's picture in the frame of the page's style. */
export function Avatar({ node, size, resizeMode, style, onPress }: AvatarProps) {
  const inPreview = useEditorPreview()
  const src: string = node?.props?.src ?? ''
  const isDefault = isDefaultAvatar(src)
  return (
    <DefaultButton
      accessibilityLabel="Profile image"
      disabled={inPreview}
      onPress={onPress}
      style={[styles.frame, style, isDefault && styles.empty]}
    >
      {isDefault ? (
        <Silhouette />
      ) : (
        !!src && <Image source={{ uri: resizeImageUrl(src, size) }} resizeMode={resizeMode} style={styles.picture} />
      )}
    </DefaultButton>
  )
}

/** Stands in until the creator has chosen a picture. */
const Silhouette = () => (
  <View style={styles.silhouette}>
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="xMidYMax meet">
      <Circle cx={50} cy={42} r={17} fill="#B9B4AB" />
      <Path d="M14 100c2-24 17-35 36-35s34 11 36 35z" fill="#B9B4AB" />
    </Svg>
  </View>
)

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  empty: { borderWidth: 1, borderStyle: 'dashed' },
  picture: { width: '100%', height: '100%' },
  silhouette: { width: '100%', height: '100%', backgroundColor: '#EFECE6' },
})
