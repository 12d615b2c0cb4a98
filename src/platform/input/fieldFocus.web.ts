import type { FocusEvent, MouseEvent, RefObject } from 'react'
import type { View } from 'react-native'

export const keepsFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() }

export const fieldFrame = { dataSet: { field: '' } }

export function focusStaysIn(field: RefObject<View | null>, blur: object) {
  const { relatedTarget } = blur as FocusEvent
  const element = field.current as HTMLElement | null // none when the field goes with its sheet
  return Boolean(relatedTarget && element?.contains(relatedTarget))
}
