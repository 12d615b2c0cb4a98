import { startAnew } from './startAnew'
import { systemAlert } from './systemAlert'

/** Offers to restart the app after an error that its logic can't go on from. */
export function restartAfterFatalErrors(title: string, message: string, onCrash: () => void) {
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    console.error(error)
    if (!isFatal) return
    onCrash()
    systemAlert({ title, message, buttons: [{ text: 'OK', onPress: () => void startAnew() }] })
  })
}
