import type { RefObject } from 'react'
import type { GestureResponderEvent, View } from 'react-native'

const listeners = new Set<(x: number, y: number) => void>()

/** To be called at each touch in the app. */
export function touchStarts({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  for (const listener of listeners) listener(pageX, pageY)
}

/** Calls back when something outside of the view is touched. Returns how to stop. */
export function onTouchElsewhere(view: RefObject<View | null>, callback: () => void) {
  const compare = (x: number, y: number) =>
    view.current?.measureInWindow((left, top, width, height) => {
      if (x < left || x > left + width || y < top || y > top + height) callback()
    })
  listeners.add(compare)
  return () => void listeners.delete(compare)
}
