import { StyleSheet, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { ChoiceButton, type ChoiceProps } from './ChoiceButton'

interface RadioBoxProps extends ChoiceProps {
  /** How far its touch area reaches, in device units: over its whole row, for instance. */
  controlHit?: { left?: number; right?: number; top?: number; bottom?: number }
}

/** Picks one row of several. */
export function RadioBox({ controlHit, ...choice }: RadioBoxProps) {
  return (
    <ChoiceButton {...choice} role="radio" reach={controlHit}>
      <View style={[styles.ring, choice.checked && styles.filled]}>
        {choice.checked && <View style={styles.dot} />}
      </View>
    </ChoiceButton>
  )
}

const styles = StyleSheet.create({
  ring: {
    width: pt(34),
    height: pt(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pt(2),
    borderRadius: pt(20),
    borderColor: COLORS.weightBlack,
  },
  filled: { width: pt(40), height: pt(40), backgroundColor: COLORS.weightBlack },
  dot: { width: pt(16), height: pt(16), borderRadius: pt(8), backgroundColor: COLORS.white },
})
