import type { View } from 'react-native'

/** Phones leave a drag that begins on a list to the list. */
export const handOffScroll: ((around: View | null) => void) | undefined = undefined
