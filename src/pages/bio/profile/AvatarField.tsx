import CircleX from 'lucide-react-native/icons/circle-x'
import Upload from 'lucide-react-native/icons/upload'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { Icon } from '@/components/pictures/Icon'
import { Image } from '@/components/pictures/Image'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { requestAndroidImagePermissions } from '@/core/androidPermissions'
import { fitsMediaStore, pickPicture } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setting } from '@/core/setting'
import { avatarPicture } from '@/pages/bio/avatarPicture'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import type { TemplateStyle } from '@/types/template'
import { getInfoData } from '@/utils/template/blockAccessors'
import { DEFAULT_AVATARS, isDefaultAvatar } from '@/utils/template/defaultPictures'

/** What a removed picture leaves behind. Two styles have always left each other's; all of them mean "none". */
const REMOVED = {
  module3: DEFAULT_AVATARS.module3,
  module6: DEFAULT_AVATARS.module7,
  module7: DEFAULT_AVATARS.module6,
}

/** The frames that the picture is cut to. */
const CROP_FRAMES = { module3: 21, module6: 22, module7: 20 }

interface AvatarFieldProps {
  style: TemplateStyle
  src?: string
  onClose: () => void
  onShow: () => void
}

/** The creator's picture. A new one is cut on a screen of its own, for which the sheet makes way. */
export function AvatarField({ style, src, onClose, onShow }: AvatarFieldProps) {
  const moveOn = useMoveOn()
  const { editPage } = usePageEdits()

  const save = (address: string) =>
    editPage((tree, moduleName) => {
      const { avatar } = getInfoData(moduleName, tree)
      if (avatar) avatar.props.src = address
    })

  const upload = async () => {
    const picture = await pickPicture()
    if (!picture) return
    onClose()
    if (!fitsMediaStore(picture)) return
    moveOn(screen =>
      screen.navigate('PostUpdateStyle2', {
        uri: picture.uri,
        type: CROP_FRAMES[style],
        onResult: (_, address) => {
          onShow()
          save(address)
        },
        onCancel: onShow,
      }),
    )
  }

  if (!src || isDefaultAvatar(src))
    return (
      <DefaultButton
        accessibilityLabel="Upload a profile image"
        onPress={() => requestAndroidImagePermissions(() => void upload())}
        style={[styles.frame, styles.upload, frames[style] ?? frames.module3]}
      >
        <Icon type="image" source={Upload} style={styles.icon} />
        <Text style={styles.text}>Upload</Text>
      </DefaultButton>
    )
  return (
    <View style={styles.frame}>
      <Image source={avatarPicture(src, style)} resizeMode="cover" style={frames[style]} />
      <IconButton
        accessibilityLabel="Remove the profile image"
        type="image"
        source={CircleX}
        onPress={() => save(setting('STATIC_HOST') + REMOVED[style])}
        style={styles.remove}
      />
    </View>
  )
}

const frames = StyleSheet.create({
  module3: { width: pt(156), height: pt(238), borderTopLeftRadius: pt(78), borderTopRightRadius: pt(78) },
  module6: { width: pt(224), height: pt(156), borderRadius: pt(8) },
  module7: { width: pt(156), height: pt(156), borderRadius: pt(78) },
})

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', marginTop: pt(16) },
  upload: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(8),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.gray14,
    backgroundColor: COLORS.gary2,
  },
  icon: { width: pt(42), height: pt(42) },
  text: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.weightBlack },
  remove: { position: 'absolute', top: 0, right: 0, width: pt(36), height: pt(36), borderRadius: pt(18) },
})
