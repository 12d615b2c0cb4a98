import { Keyboard } from 'react-native'

/** Calls back whenever somebody begins to type. */
export const onTyping = (callback: () => void) => {
  Keyboard.addListener('keyboardDidShow', callback)
}
