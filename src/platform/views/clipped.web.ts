import type { ViewStyle } from 'react-native'

/** "hidden" would let the browser scroll the view when something hidden in it takes the focus. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle
