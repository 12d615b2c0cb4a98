import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { AlertText } from '@/components/fields/AlertText'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

/** What is wrong with a field, below it. */
export function FieldError({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  if (!text) return null
  return <AlertText style={[styles.text, style]} text={text} />
}

const styles = StyleSheet.create({
  // A little darker than the red of the frame, to be readable.
  text: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: pt(24), color: '#E60000' },
})
