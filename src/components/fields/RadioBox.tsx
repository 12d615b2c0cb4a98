import { ChoiceButton, type ChoiceProps } from './ChoiceButton'
import { RadioMark } from './RadioMark'

interface RadioBoxProps extends ChoiceProps {
  /** How far its touch area reaches, in device units: over its whole row, for instance. */
  controlHit?: { left?: number; right?: number; top?: number; bottom?: number }
}

/** Picks one row of several. */
export function RadioBox({ controlHit, ...choice }: RadioBoxProps) {
  return (
    <ChoiceButton {...choice} role="radio" reach={controlHit}>
      <RadioMark checked={choice.checked} />
    </ChoiceButton>
  )
}
