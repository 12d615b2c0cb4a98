import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { ScreenTitle } from './ScreenTitle'

interface HeaderTitleProps {
  text: string | undefined
  /** The large capitals of the store and its like. */
  display?: boolean
  style?: StyleProp<TextStyle>
}

export function HeaderTitle({ text, display, style }: HeaderTitleProps) {
  return <ScreenTitle text={text} numberOfLines={1} style={[styles.title, display && styles.display, style]} />
}

const styles = StyleSheet.create({
  title: {
    ...FONTS.SFProText400,
    fontSize: pt(28),
    lineHeight: pt(36),
    textAlign: 'center',
    color: COLORS.weightBlack,
  },
  display: { ...FONTS.Futura500, fontSize: pt(36), lineHeight: pt(44), letterSpacing: pt(-0.8) },
})
