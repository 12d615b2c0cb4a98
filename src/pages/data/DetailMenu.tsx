import { StyleSheet, Text, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

const MENUS = [
  { list: 'postList', title: 'Posts' },
  { list: 'productList', title: 'Products' },
  { list: 'linkList', title: 'Links' },
] as const

const WIDTH = 136
const EDGE = 4

type MenuList = (typeof MENUS)[number]['list']

/** Which of the lists is shown. */
export function DetailMenu({ active, onChange }: { active: MenuList; onChange: (list: MenuList) => void }) {
  const left = pt(EDGE + MENUS.findIndex(({ list }) => list === active) * WIDTH)
  const marker = useAnimatedStyle(() => ({ left: withTiming(left) }))
  return (
    <View accessibilityRole="tablist" style={styles.track}>
      <Animated.View style={[styles.marker, marker]} />
      {MENUS.map(({ list, title }) => (
        <DefaultButton
          key={list}
          accessibilityRole="tab"
          aria-selected={list === active}
          style={styles.tab}
          onPress={() => {
            if (list !== active) onChange(list)
          }}
        >
          <Text style={[styles.title, list === active && styles.chosen]}>{title}</Text>
        </DefaultButton>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: pt(56),
    padding: pt(EDGE),
    borderRadius: pt(24),
    backgroundColor: COLORS.gray13,
  },
  marker: {
    position: 'absolute',
    top: pt(EDGE),
    width: pt(WIDTH),
    height: pt(48),
    borderRadius: pt(24),
    backgroundColor: COLORS.white,
  },
  tab: { width: pt(WIDTH), height: pt(48), alignItems: 'center', justifyContent: 'center' },
  title: { ...FONTS.SFProText500, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
  chosen: { color: COLORS.weightBlack },
})
