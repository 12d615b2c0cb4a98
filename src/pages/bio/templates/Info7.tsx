import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { usePageClick } from '@/core/tracking/usePageClick'
import { GeneralStyleSheet } from '@/pages/bio/appearance/GeneralStyleSheet'
import { getBackgroundImageData, getInfoData } from '@/utils/template/blockAccessors'
import { overWhite } from '@/utils/template/darkness'
import { Avatar } from './Avatar'
import type { BlockProps } from './blockProps'
import { InfoBackground } from './InfoBackground'
import { ProfileText } from './ProfileText'
import { Socials } from './Socials'

/** The profile of module7: everything centred under a round picture that overlaps the cover. */
export function Info7({ element }: BlockProps) {
  const page = { moduleName: 'module7', element }
  const { headerImage, title, desc, descLong } = getInfoData('module7', element)
  const { backgroundColor, opacity = 0 } = getBackgroundImageData('module7', element).backgroundImage?.style ?? {}
  const click = usePageClick()
  const inPreview = useEditorPreview()
  const [isChoosingCover, setChoosingCover] = useState(false)
  const cover: string = headerImage?.props?.src ?? ''

  return (
    <InfoBackground {...page} opacity={0} style={styles.block}>
      <DefaultButton
        accessibilityLabel="Cover image"
        disabled={inPreview}
        onPress={() => {
          click('edit_cover_img_area', 'cover_img_area.')
          setChoosingCover(true)
        }}
        style={[styles.cover, !cover && !inPreview && styles.emptyCover]}
      >
        {!!cover && <Image source={{ uri: cover }} resizeMode="cover" style={styles.coverPicture} />}
      </DefaultButton>
      <View style={[styles.ring, { backgroundColor: `rgb(${overWhite(backgroundColor, opacity)})` }]}>
        <Avatar {...page} resizeMode="contain" style={styles.avatar} />
      </View>
      <ProfileText {...page} text="name" node={title} textStyle={styles.name} />
      <ProfileText {...page} text="description" node={desc} textStyle={styles.description} style={styles.underName} />
      <View style={styles.socials}>
        <Socials {...page} />
      </View>
      <ProfileText {...page} text="introduction" node={descLong} textStyle={styles.introduction} />
      <GeneralStyleSheet
        id="info7general"
        startsWithPictures
        showSheet={isChoosingCover}
        onClose={() => setChoosingCover(false)}
      />
    </InfoBackground>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: pt(168 + 125) },
  cover: { position: 'absolute', top: 0, width: '100%', height: pt(168) },
  emptyCover: { borderWidth: 1, borderStyle: 'dashed' },
  coverPicture: { width: '100%', height: '100%' },
  ring: { position: 'absolute', top: pt(88), padding: pt(10), borderRadius: pt(94) },
  avatar: { width: pt(168), height: pt(168), borderRadius: pt(84) },
  name: { fontSize: pt(40), lineHeight: pt(50), textAlign: 'center' },
  underName: { marginTop: pt(16) },
  description: { fontSize: pt(24), lineHeight: pt(32), textAlign: 'center' },
  socials: { width: '100%', marginVertical: pt(24) },
  introduction: { fontSize: pt(28), lineHeight: pt(38), textAlign: 'center' },
})
