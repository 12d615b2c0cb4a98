import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { AlertText } from '@/components/fields/AlertText'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** What is wrong with a field, below it. */
export function FieldError({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  if (!text) return null
  return <AlertText style={[styles.text, style]} text={text} />
}

const styles = StyleSheet.create({
  text: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: pt(24), color: COLORS.red },
})
