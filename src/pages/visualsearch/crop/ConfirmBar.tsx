/*
 * Draws a white bar along the bottom edge of its parent, and puts the button that confirms in it
 * only once there is a photo.
 */
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/**
 * Set as a fixed height instead of taken from the button, so the bar is just as high while the
 * button is missing.
 */
export const CONFIRM_HEIGHT = pt(172)

interface ConfirmBarProps {
  /** There is a photo to confirm. */
  isReady: boolean
  onPress: () => void
}

export function ConfirmBar({ isReady, onPress }: ConfirmBarProps) {
  return (
    <View style={styles.bar}>
      {isReady && (
        <TextButton title="Confirm" color="black" style={styles.button} textStyle={styles.text} onPress={onPress} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: CONFIRM_HEIGHT,
    alignItems: 'center',
    paddingTop: pt(12),
    backgroundColor: COLORS.white,
  },
  button: { width: pt(686), height: pt(80), borderRadius: pt(8) },
  text: { ...FONTS.SFProText300, fontSize: pt(28), lineHeight: pt(36), color: COLORS.white },
})
