import { StyleSheet, type ViewStyle } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { DefaultAvatar } from '@/components/pictures/DefaultAvatar'
import { Image } from '@/components/pictures/Image'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { usePageClick } from '@/core/tracking/usePageClick'
import { avatarPicture } from '@/pages/bio/avatarPicture'
import { getInfoData } from '@/utils/template/blockAccessors'
import { isDefaultAvatar } from '@/utils/template/defaultPictures'
import type { BlockProps } from './blockProps'
import { drawnFrom } from './drawnFrom'
import { useEditProfile } from './EditProfile'
import { lineInk } from './pageInk'

interface AvatarProps extends BlockProps {
  resizeMode?: 'cover' | 'contain'
  /** The frame. */
  style: ViewStyle
}

/** The creator's picture in the frame of the page's style. */
export const Avatar = drawnFrom(
  function Avatar({ moduleName, element, resizeMode = 'cover', style }: AvatarProps) {
    const inPreview = useEditorPreview()
    const click = usePageClick()
    const edit = useEditProfile()
    const src: string = getInfoData(moduleName, element).avatar?.props?.src ?? ''
    const isDefault = isDefaultAvatar(src)
    return (
      <DefaultButton
        accessibilityLabel="Profile image"
        disabled={inPreview}
        onPress={() => {
          click('edit_profile_img_area', 'profile_img_area')
          edit()
        }}
        style={[
          styles.frame,
          style,
          isDefault && [styles.empty, { borderColor: lineInk(moduleName, element, 'profile') }],
        ]}
      >
        {isDefault ? (
          <DefaultAvatar style={styles.picture} />
        ) : (
          !!src && <Image source={avatarPicture(src, moduleName)} resizeMode={resizeMode} style={styles.picture} />
        )}
      </DefaultButton>
    )
  },
  (style, tree) => [getInfoData(style, tree).avatar, lineInk(style, tree, 'profile')],
)

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  empty: { borderWidth: 1, borderStyle: 'dashed' },
  picture: { width: '100%', height: '100%' },
})
