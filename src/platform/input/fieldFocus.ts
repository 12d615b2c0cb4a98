import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Spread on the buttons of a text field: pressing them leaves the field open. Phones do so anyway. */
export const keepsFocus = {}

/** Spread on the frame of a text field that has no border of its own: a browser shows the focus by it. */
export const fieldFrame = {}

/** Whether the focus only moved on to a button of the same field. */
export function focusStaysIn(_field: RefObject<View | null>, _blur: object) {
  return false
}
