import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { CheckMark } from '@/components/fields/CheckMark'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface OptionRowProps {
  title: string
  checked: boolean
  onPress: () => void
  /** Below the title. */
  children?: ReactNode
}

/** One of any number of options to tick. */
export function OptionRow({ title, checked, onPress, children }: OptionRowProps) {
  return (
    <DefaultButton accessibilityRole="checkbox" aria-checked={checked} style={styles.row} onPress={onPress}>
      <CheckMark checked={checked} />
      <View style={styles.text}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(20), minHeight: pt(84), paddingHorizontal: pt(30) },
  text: { flex: 1 },
  title: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
})
