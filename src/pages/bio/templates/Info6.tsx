import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { getInfoData } from '@/utils/template/blockAccessors'
import { Avatar } from './Avatar'
import type { BlockProps } from './blockProps'
import { useEditProfile } from './EditProfile'
import { HollowText } from './HollowText'
import { InfoBackground } from './InfoBackground'
import { ProfileText } from './ProfileText'
import { lineInk } from './pageInk'
import { Socials } from './Socials'

/** The profile of module6: a line of hollow letters across the top, the name beside a wide picture. */
export function Info6({ element }: BlockProps) {
  const page = { moduleName: 'module6', element }
  const { topTitle, title, desc } = getInfoData('module6', element)
  const inPreview = useEditorPreview()
  const ink = lineInk('module6', element, 'profile')
  const topLine: string = topTitle?.props?.title || (inPreview ? '' : title?.props?.placeholder) || ''

  return (
    <InfoBackground {...page} style={styles.block}>
      <DefaultButton
        disabled={inPreview}
        onPress={useEditProfile()}
        style={[styles.topLine, { borderBottomColor: ink }]}
      >
        <HollowText text={topLine} color={ink} />
      </DefaultButton>
      <Socials {...page} />
      <View style={styles.head}>
        <ProfileText {...page} text="name" node={title} textStyle={styles.name} style={styles.nameBox} />
        <Avatar {...page} style={styles.picture} />
      </View>
      <ProfileText {...page} text="introduction" node={desc} textStyle={styles.introduction} />
    </InfoBackground>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingBottom: pt(24) },
  topLine: {
    width: '100%',
    height: pt(64),
    marginBottom: pt(18),
    borderBottomWidth: pt(2),
  },
  head: {
    width: pt(702),
    marginVertical: pt(24),
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
  },
  nameBox: { width: pt(300) },
  name: { fontSize: pt(48), lineHeight: pt(58), fontWeight: '500' },
  picture: { width: pt(376), height: pt(262) },
  introduction: { fontSize: pt(28), lineHeight: pt(38) },
})
