import { reloadAppAsync } from 'expo'
import { TextInput } from 'react-native'

/** Whether the creator would lose nothing that she types. */
export const canStartAnew = () => !TextInput.State.currentlyFocusedInput()

export const startAnew = () => reloadAppAsync()
