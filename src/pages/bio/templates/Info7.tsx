import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/DefaultButton'
import { Image } from '@/components/Image'
import { useEditorPreview } from '@/components/useEditorPreview'
import { pt } from '@/core/pt'
import { COLORS } from '@/core/styles'
import { set16ToRgb } from '@/utils/set16ToRgb'
import { getBackgroundImageData, getInfoData } from '@/utils/template/blockAccessors'
import { Avatar } from './Avatar'
import type { BlockProps } from './blockProps'
import { InfoBackground } from './InfoBackground'
import { PageText } from './PageText'
import { Socials } from './Socials'
import { usePageClick } from './usePageClick'

/** The profile of module7: everything centred under a round picture that overlaps the cover. */
export function Info7({ element, withoutAction }: BlockProps) {
  const { headerImage, avatar, title, desc, descLong } = getInfoData('module7', element)
  const { backgroundColor, opacity = 0 } = getBackgroundImageData('module7', element).backgroundImage?.style ?? {}
  const click = usePageClick('module7')
  const inPreview = useEditorPreview()
  const cover: string = headerImage?.props?.src ?? ''

  return (
    <InfoBackground moduleName="module7" element={element} opacity={0} style={styles.block}>
      <DefaultButton
        accessibilityLabel="Cover image"
        disabled={inPreview}
        onPress={() => click('edit_cover_img_area', 'cover_img_area.')}
        style={[styles.cover, !cover && !inPreview && styles.emptyCover]}
      >
        {!!cover && <Image source={{ uri: cover }} resizeMode="cover" style={styles.coverPicture} />}
      </DefaultButton>
      <View style={styles.disc}>
        <View style={[styles.ring, { backgroundColor: set16ToRgb(backgroundColor, opacity) }]}>
          <Avatar
            node={avatar}
            size={188}
            resizeMode="contain"
            onPress={() => click('edit_profile_img_area', 'profile_img_area')}
            style={styles.avatar}
          />
        </View>
      </View>
      <PageText node={title} onPress={() => click('edit_name_area', 'name_area.')} textStyle={styles.name} />
      <PageText
        node={desc}
        onPress={() => click('edit_describe_area', 'des_area')}
        textStyle={styles.shortText}
        style={styles.shortBox}
      />
      <View style={styles.socials}>
        <Socials moduleName="module7" element={element} withoutAction={withoutAction} />
      </View>
      <PageText node={descLong} onPress={() => click('edit_intro_area', 'intro_area')} textStyle={styles.longText} />
    </InfoBackground>
  )
}

const centred = { flexShrink: 1, textAlign: 'center' } as const

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: pt(168 + 125) },
  cover: { position: 'absolute', top: 0, width: '100%', height: pt(168) },
  emptyCover: { borderWidth: 1, borderStyle: 'dashed' },
  coverPicture: { width: '100%', height: '100%' },
  disc: { position: 'absolute', top: pt(88), borderRadius: pt(94), backgroundColor: COLORS.white },
  ring: { padding: pt(10), borderRadius: pt(94) },
  avatar: { width: pt(168), height: pt(168), borderRadius: pt(84) },
  name: { ...centred, fontSize: pt(40) },
  shortBox: { marginTop: pt(16) },
  shortText: { ...centred, fontSize: pt(24) },
  socials: { width: '100%', marginVertical: pt(24) },
  longText: { ...centred, fontSize: pt(28) },
})
