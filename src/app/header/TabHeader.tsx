import type { StackHeaderProps } from '@react-navigation/stack'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pt } from '@/core/pt'
import { COLORS, FONTS } from '@/core/styles'
import type { TabRoutes } from '@/types/routes'

export function TabHeader({ tab }: StackHeaderProps & { tab: keyof TabRoutes }) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Text style={styles.title}>{tab}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { minHeight: pt(88), alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
  title: { ...FONTS.Futura500, fontSize: pt(36), color: COLORS.weightBlack },
})
