import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'

/** What a header shows. The items read the state they need themselves, so that only they are drawn again. */
export interface NavBarConfig {
  left: ReactNode
  middle: ReactNode
  /** `null` leaves its room to the middle; without any item the title stays centred. */
  right: ReactNode
}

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
    gap: pt(16),
    paddingHorizontal: pt(32),
    backgroundColor: COLORS.white,
  },
  covered: { pointerEvents: 'none' },
  side: { flexGrow: 1, flexBasis: 0, minWidth: pt(40), flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end', gap: pt(22) },
})
