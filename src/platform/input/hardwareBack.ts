import { BackHandler } from 'react-native'

/** Gives Android's back button another meaning until the returned function is called. */
export function onHardwareBack(goBack: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack()
    return true
  })
  return () => subscription.remove()
}
