import { Platform } from 'react-native'
import type { Metrics } from 'react-native-safe-area-context'

/** Android's bar for gestures is about half as high as one with buttons. */
const LOWEST_BUTTONS = 36

/** As high as Android's Back, Home and Recents, which take their part of the screen. The line for gestures takes none. */
export function systemButtons(window: Pick<Metrics, 'insets'> | null) {
  const bottom = window?.insets.bottom ?? 0
  return Platform.OS === 'android' && bottom >= LOWEST_BUTTONS ? bottom : 0
}
