import type { StackHeaderProps } from '@react-navigation/stack'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { pt } from '@/core/pt'
import { COLORS } from '@/core/styles'

export function ScreenHeader({ navigation }: StackHeaderProps) {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={() => navigation.goBack()}>
        <ChevronLeft size={pt(40)} color={COLORS.weightBlack} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { minHeight: pt(88), justifyContent: 'center', paddingHorizontal: pt(32), backgroundColor: COLORS.white },
})
