import { StyleSheet } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

interface SaveButtonProps {
  color: 'black' | 'light'
  isSaving: boolean
  disabled?: boolean
  onPress: () => void
}

/** Sends what stands on the screen. */
export const SaveButton = ({ isSaving, ...button }: SaveButtonProps) => (
  <TextButton
    {...button}
    title="Save"
    busyWith={isSaving && 'Saving'}
    hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}
    style={[styles.box, button.disabled && styles.disabled]}
    textStyle={styles.text}
  />
)

const styles = StyleSheet.create({
  box: { width: pt(144), height: pt(64), borderWidth: 0 },
  text: { ...FONTS.SFProText600, fontSize: pt(28) },
  disabled: { opacity: 0.4 },
})
