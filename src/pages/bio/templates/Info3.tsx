import { StyleSheet, View } from 'react-native'
import { pt } from '@/core/pt'
import { getInfoData } from '@/utils/template/blockAccessors'
import { Avatar } from './Avatar'
import type { BlockProps } from './blockProps'
import { InfoBackground } from './InfoBackground'
import { PageText } from './PageText'
import { pageInk } from './pageInk'
import { Socials } from './Socials'
import { usePageClick } from './usePageClick'

/** The profile of module3: a large name beside an arched picture. */
export function Info3({ element, withoutAction }: BlockProps) {
  const { title, desc, avatar } = getInfoData('module3', element)
  const click = usePageClick('module3')

  return (
    <InfoBackground moduleName="module3" element={element} style={styles.block}>
      <View style={styles.head}>
        <PageText
          node={title}
          onPress={() => click('edit_name_area', 'name_area.')}
          textStyle={styles.name}
          style={styles.nameBox}
        />
        <Avatar
          node={avatar}
          size={220}
          resizeMode="cover"
          onPress={() => click('edit_profile_img_area', 'profile_img_area')}
          style={styles.arch}
        />
      </View>
      <PageText
        node={desc}
        onPress={() => click('edit_intro_area', 'intro_area')}
        textStyle={styles.description}
        style={styles.left}
      />
      <View style={[styles.rule, { backgroundColor: pageInk('module3', element, 'profile') }]} />
      <Socials moduleName="module3" element={element} withoutAction={withoutAction} />
    </InfoBackground>
  )
}

const styles = StyleSheet.create({
  block: { paddingTop: pt(12), alignItems: 'center' },
  head: {
    width: pt(702),
    marginVertical: pt(24),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  left: { justifyContent: 'flex-start' },
  nameBox: { width: pt(442), marginBottom: pt(170), justifyContent: 'flex-start' },
  name: { flexShrink: 1, fontSize: pt(52), fontStyle: 'italic', textAlign: 'left' },
  arch: { width: pt(220), height: pt(326), borderTopLeftRadius: pt(250), borderTopRightRadius: pt(250) },
  description: { flexShrink: 1, fontSize: pt(28), textAlign: 'left' },
  rule: { width: pt(702), height: pt(2), marginTop: pt(32), marginBottom: pt(27) },
})
