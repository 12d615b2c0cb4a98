import type { FocusEvent, MouseEvent, RefObject } from 'react'
import type { View } from 'react-native'

export const keepsFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() }

export function focusStaysIn(field: RefObject<View | null>, blur: object) {
  const { relatedTarget } = blur as FocusEvent
  return relatedTarget !== null && (field.current as unknown as HTMLElement).contains(relatedTarget)
}
