import type { View } from 'react-native'

/** Phones leave a drag that begins on a list to the list. */
export const handOffScroll: ((around: View | null) => void) | undefined = undefined

/** How far a finger has moved when a list under it has taken it, if it can scroll: phones let 8 or 10 points pass. */
export const SCROLL_BEGUN = 20
