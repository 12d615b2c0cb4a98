import { ActivityIndicator, StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

interface SaveButtonProps {
  color: 'black' | 'white'
  isSaving: boolean
  disabled?: boolean
  onPress: () => void
}

/** Sends what stands on the screen, and turns while it does. */
export function SaveButton({ color, isSaving, disabled, onPress }: SaveButtonProps) {
  const ink = color === 'black' ? '#fff' : '#000'
  return (
    <DefaultButton
      accessibilityLabel={isSaving ? 'Saving' : 'Save'}
      disabled={disabled || isSaving}
      hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }}
      style={[styles.box, { backgroundColor: color }, disabled && styles.disabled]}
      onPress={onPress}
    >
      {isSaving ? (
        <ActivityIndicator size="small" color={ink} />
      ) : (
        <Text style={[styles.text, { color: ink }]}>Save</Text>
      )}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  box: { width: pt(144), height: pt(64), borderRadius: pt(8), justifyContent: 'center', alignItems: 'center' },
  text: { ...FONTS.SFProText600, fontSize: pt(28) },
  disabled: { opacity: 0.4 },
})
