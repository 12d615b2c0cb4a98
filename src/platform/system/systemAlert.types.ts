export interface AlertButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface SystemAlert {
  title?: string
  message?: string
  buttons: AlertButton[]
  /** An outside tap or the back button closes it; when false, only its buttons do. */
  cancelable?: boolean
  onDismiss?: () => void
}
