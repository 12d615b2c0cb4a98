import { Alert } from 'react-native'
import { startAnew } from './startAnew'

/** Offers to restart the app after an error that its logic can't go on from. */
export function restartAfterFatalErrors(title: string, message: string, onCrash: () => void) {
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    console.error(error)
    if (!isFatal) return
    onCrash()
    Alert.alert(title, message, [{ text: 'OK', onPress: () => void startAnew() }])
  })
}
