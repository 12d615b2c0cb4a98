import { reloadAppAsync } from 'expo'
import { TextInput } from 'react-native'
import { leaveOpeningLink } from './openingLink'

/** Whether the creator would lose nothing that she types. */
export const canStartAnew = () => !TextInput.State.currentlyFocusedInput()

export async function startAnew() {
  await leaveOpeningLink()
  await reloadAppAsync()
}
