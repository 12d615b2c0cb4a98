import { systemAlert } from '@/platform/system/systemAlert'
import type { AlertButton } from '@/platform/system/systemAlert.types'

export interface AlertOptions {
  title?: string
  desc?: string
  onCancel?: () => void
  onOk?: () => void
  /** In place of "Cancel" and "Log in". */
  buttonOptions?: AlertButton[]
  cancelableOptions?: { cancelable?: boolean; onDismiss?: () => void }
}

export function showAlert({ title, desc, onCancel, onOk, buttonOptions, cancelableOptions }: AlertOptions) {
  systemAlert({
    title,
    message: desc,
    buttons: buttonOptions ?? [
      { text: 'Cancel', style: 'cancel', onPress: onCancel },
      { text: 'Log in', onPress: onOk },
    ],
    ...cancelableOptions,
  })
}
