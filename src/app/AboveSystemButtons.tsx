import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/core/look/styles'
import { systemButtons } from '@/core/look/systemButtons'

/** Android draws its buttons over the app, where they would take the taps: the app ends above them. */
export function AboveSystemButtons({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets()
  const buttons = systemButtons({ insets })
  const insetsAbove = useMemo(() => ({ ...insets, bottom: insets.bottom - buttons }), [insets, buttons])
  return (
    // what fills the app would reach over a padding, but not over a border
    <View style={[styles.app, { borderBottomWidth: buttons }]}>
      <SafeAreaInsetsContext value={insetsAbove}>{children}</SafeAreaInsetsContext>
    </View>
  )
}

const styles = StyleSheet.create({
  app: { flex: 1, borderColor: COLORS.white },
})
