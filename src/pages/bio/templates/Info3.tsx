import { StyleSheet, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { getInfoData } from '@/utils/template/blockAccessors'
import { Avatar } from './Avatar'
import type { BlockProps } from './blockProps'
import { InfoBackground } from './InfoBackground'
import { ProfileText } from './ProfileText'
import { lineInk } from './pageInk'
import { Socials } from './Socials'

/** The profile of module3: a large name beside an arched picture. */
export function Info3({ element }: BlockProps) {
  const page = { moduleName: 'module3', element }
  const { title, desc } = getInfoData('module3', element)

  return (
    <InfoBackground {...page} style={styles.block}>
      <View style={styles.head}>
        <ProfileText {...page} text="name" node={title} textStyle={styles.name} style={styles.nameBox} />
        <Avatar {...page} style={styles.arch} />
      </View>
      <ProfileText {...page} text="introduction" node={desc} textStyle={styles.introduction} />
      <View style={[styles.rule, { backgroundColor: lineInk('module3', element, 'profile') }]} />
      <Socials {...page} />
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
  nameBox: { width: pt(442), marginBottom: pt(170) },
  name: { fontSize: pt(52), lineHeight: pt(62), fontStyle: 'italic' },
  arch: { width: pt(220), height: pt(326), borderTopLeftRadius: pt(250), borderTopRightRadius: pt(250) },
  introduction: { fontSize: pt(28), lineHeight: pt(38) },
  rule: { width: pt(702), height: pt(2), marginTop: pt(32), marginBottom: pt(27) },
})
