import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { DefaultButton, type PressProps } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'

export interface ChoiceProps extends Pick<PressProps, 'disabled' | 'testID'> {
  /** Says what is chosen, as the text beside it does. */
  accessibilityLabel: string
  checked?: boolean
  /** Gets the state that the press asks for; the control itself keeps none. */
  onPress?: (checked: boolean) => void
}

interface ChoiceButtonProps extends ChoiceProps {
  role: 'checkbox' | 'radio'
  /** Widens the touch area, in device units. */
  reach?: PressProps['hitSlop']
  children: ReactNode
}

/** What check boxes and radio buttons have in common. */
export function ChoiceButton({
  role,
  checked = false,
  disabled,
  reach = { left: 15, right: 15, top: 10, bottom: 10 },
  onPress,
  ...button
}: ChoiceButtonProps) {
  return (
    <DefaultButton
      {...button}
      accessibilityRole={role}
      aria-checked={checked}
      disabled={disabled}
      hitSlop={reach}
      onPress={() => onPress?.(!checked)}
      style={[styles.box, disabled && styles.disabled]}
    />
  )
}

const styles = StyleSheet.create({
  box: { width: pt(40), height: pt(40), alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
})
