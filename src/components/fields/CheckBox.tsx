import { CheckMark } from './CheckMark'
import { ChoiceButton, type ChoiceProps } from './ChoiceButton'

/** Picks any number of rows. */
export function CheckBox(props: ChoiceProps) {
  return (
    <ChoiceButton {...props} role="checkbox">
      <CheckMark checked={props.checked} />
    </ChoiceButton>
  )
}
