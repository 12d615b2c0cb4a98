import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/DefaultButton'
import { useEditorPreview } from '@/components/useEditorPreview'
import { pt } from '@/core/pt'
import { getInfoData } from '@/utils/template/blockAccessors'
import { Avatar } from './Avatar'
import type { BlockProps } from './blockProps'
import { HollowText } from './HollowText'
import { InfoBackground } from './InfoBackground'
import { PageText } from './PageText'
import { pageInk } from './pageInk'
import { Socials } from './Socials'
import { usePageClick } from './usePageClick'

/** The profile of module6: a line of hollow letters across the top, the name beside a wide picture. */
export function Info6({ element, withoutAction }: BlockProps) {
  const { topTitle, title, desc, avatar } = getInfoData('module6', element)
  const click = usePageClick('module6')
  const inPreview = useEditorPreview()
  const ink = pageInk('module6', element, 'profile')
  const topLine: string = topTitle?.props?.title || (inPreview ? '' : title?.props?.placeholder) || ''

  return (
    <InfoBackground moduleName="module6" element={element} style={styles.block}>
      <DefaultButton disabled={inPreview} style={[styles.topLine, { borderBottomColor: ink }]}>
        <HollowText text={topLine} color={ink} />
      </DefaultButton>
      <Socials moduleName="module6" element={element} withoutAction={withoutAction} />
      <View style={styles.head}>
        <PageText
          node={title}
          onPress={() => click('edit_name_area', 'name_area.')}
          textStyle={styles.name}
          style={styles.nameBox}
        />
        <Avatar
          node={avatar}
          size={376}
          resizeMode="cover"
          onPress={() => click('edit_profile_img_area', 'profile_img_area')}
          style={styles.picture}
        />
      </View>
      <PageText
        node={desc}
        onPress={() => click('edit_intro_area', 'intro_area')}
        textStyle={styles.description}
        style={styles.left}
      />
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
  left: { justifyContent: 'flex-start' },
  nameBox: { width: pt(300), justifyContent: 'flex-start' },
  name: { flexShrink: 1, fontSize: pt(48), fontWeight: '500', textAlign: 'left' },
  picture: { width: pt(376), height: pt(262) },
  description: { flexShrink: 1, fontSize: pt(28), textAlign: 'left' },
})
