import { BackHandler } from 'react-native'

/** Calls back at Android's back button, which then does nothing else. Returns how to stop. */
export function onBack(callback: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    callback()
    return true
  })
  return () => subscription.remove()
}
