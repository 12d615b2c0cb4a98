import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { NavBarConfig } from '@/components/header/NavBarConfig'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'

/** The header bar of every screen. It takes no taps while a guide pop-up is open. */
export function EditProductNav({ left, middle, right }: NavBarConfig) {
  const { top } = useSafeAreaInsets()
  const isGuideOpen = useAppSelector(state => state.guide.showGuidePopVisible)

  return (
    <View style={[styles.bar, { height: pt(88) + top, paddingTop: top }, isGuideOpen && styles.covered]}>
      <View style={styles.side}>{left}</View>
      {middle}
      {right !== null && <View style={[styles.side, styles.right]}>{right}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: pt(32),
    backgroundColor: COLORS.white,
  },
  covered: { pointerEvents: 'none' },
  side: { flexGrow: 1, flexBasis: 0, minWidth: pt(40), flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end', gap: pt(22) },
})
