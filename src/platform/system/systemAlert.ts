import { Alert } from 'react-native'
import type { SystemAlert } from './systemAlert.types'

export function systemAlert({ title, message, buttons, cancelable, onDismiss }: SystemAlert) {
  Alert.alert(title ?? '', message, buttons, { cancelable, onDismiss })
}

/** Only a browser needs somebody who draws its alerts. */
export const drawAlertsWith = (_drawer: (alert: SystemAlert) => void) => () => {}
