import type { ViewStyle } from 'react-native'

/** Hides what lies beyond a view. */
export const clipped: ViewStyle = { overflow: 'hidden' }
