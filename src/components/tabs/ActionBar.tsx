import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'

interface ActionBarProps {
  /** 2 shows the two tabs, anything else the one title. */
  num: number
  /** The tab in view. */
  active?: 0 | 1
  leftBtnClick?: () => void
  rightBtnClick?: () => void
}

/** Heads the templates: "All" and "My Template", or a title where there is nothing to choose. */
export function ActionBar({ num, active = 0, leftBtnClick, rightBtnClick }: ActionBarProps) {
  if (num !== 2)
    return (
      <View style={[styles.bar, styles.titleBar]}>
        <TextButton
          title="Start from a Template"
          color="light"
          accessibilityRole="header"
          onPress={leftBtnClick}
          style={styles.plain}
          textStyle={styles.title}
        />
      </View>
    )

  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {[
        { title: 'All', onPress: leftBtnClick },
        { title: 'My Template', onPress: rightBtnClick },
      ].map(({ title, onPress }, index) => (
        <TextButton
          key={title}
          title={title}
          color="light"
          accessibilityRole="tab"
          aria-selected={index === active}
          onPress={onPress}
          style={[styles.plain, styles.tab, index === active && styles.activeTab]}
          textStyle={[styles.title, index !== active && styles.otherTitle]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: pt(82), width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  titleBar: { borderBottomWidth: pt(4), borderBottomColor: COLORS.black2 },
  plain: { borderWidth: 0, borderRadius: 0 },
  tab: { width: SIZES.width / 2, height: pt(82), borderBottomWidth: pt(4), borderBottomColor: COLORS.gary3 },
  activeTab: { borderBottomColor: COLORS.weightBlack },
  title: { fontFamily: 'Futura', fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
  otherTitle: { color: COLORS.gray14 },
})
