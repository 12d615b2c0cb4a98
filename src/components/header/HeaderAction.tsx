import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface HeaderActionProps {
  title: string
  onPress: () => void
  disabled?: boolean
  style?: StyleProp<TextStyle>
}

/** A word on the right that does something, such as "Save"; grey while it can't. */
export function HeaderAction({ title, onPress, disabled, style }: HeaderActionProps) {
  return (
    <DefaultButton onPress={onPress} disabled={disabled} hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}>
      <Text style={[styles.title, style, disabled && styles.disabled]}>{title}</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  title: { ...FONTS.SFProText700, fontSize: pt(32), color: COLORS.black },
  disabled: { color: COLORS.gary4 },
})
