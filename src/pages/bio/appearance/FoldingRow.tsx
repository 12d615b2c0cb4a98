import ChevronDown from 'lucide-react-native/icons/chevron-down'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn, useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface FoldingRowProps {
  label: string
  isOpen: boolean
  onPress: () => void
  children: ReactNode
}

/** A heading that unfolds what belongs to it. */
export function FoldingRow({ label, isOpen, onPress, children }: FoldingRowProps) {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(isOpen ? '180deg' : '0deg') }] }))
  return (
    <View style={styles.row}>
      <DefaultButton aria-expanded={isOpen} onPress={onPress} style={styles.header}>
        <Animated.View style={turn}>
          <Vector icon={ChevronDown} size={pt(36)} color={COLORS.weightBlack} />
        </Animated.View>
        <Text style={styles.label}>{label.toUpperCase()}</Text>
      </DefaultButton>
      {isOpen && (
        <Animated.View entering={FadeIn} style={styles.content}>
          {children}
        </Animated.View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: pt(32) },
  header: { height: pt(80), flexDirection: 'row', alignItems: 'center', gap: pt(12) },
  label: { ...FONTS.SFProText500, fontSize: pt(26), color: COLORS.weightBlack },
  content: { paddingTop: pt(8), paddingBottom: pt(32) },
})
