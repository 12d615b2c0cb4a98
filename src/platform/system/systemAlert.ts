import { Alert } from 'react-native'
import { onceApp } from './onceApp'
import type { SystemAlert } from './systemAlert.types'

export function systemAlert({ title, message, buttons, cancelable, onDismiss }: SystemAlert) {
  // An iPhone never shows one that comes up in the background, and who waits for its answer would wait for ever.
  onceApp(
    status => status !== 'background',
    () => Alert.alert(title ?? '', message, buttons, { cancelable, onDismiss }),
  )
}

/** Only a browser needs somebody who draws its alerts. */
export const drawAlertsWith = (_drawer: (alert: SystemAlert) => void) => () => {}
