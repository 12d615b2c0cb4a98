import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'

interface MainButtonProps {
  title: string
  onPress: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** The one way on that each account screen has. */
export function MainButton({ title, onPress, disabled, style }: MainButtonProps) {
  return (
    <TextButton
      title={title}
      color="black"
      onPress={onPress}
      disabled={disabled}
      style={[styles.button, disabled && styles.off, style]}
      textStyle={[styles.title, disabled && styles.offTitle]}
    />
  )
}

const styles = StyleSheet.create({
  button: { width: SIZES.width - 2 * pt(32), height: pt(80), backgroundColor: COLORS.black2 },
  off: { backgroundColor: COLORS.gray8 },
  title: { ...FONTS.SFProText500, fontSize: pt(28) },
  offTitle: { color: COLORS.gary4 },
})
