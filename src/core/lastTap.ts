import { type RefObject, useLayoutEffect, useRef } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import { beginAnew, notePress } from '@/platform/screenReader/readerPlace'
import { placeOf } from '@/platform/views/placeOf'

/** How far a finger may stray between two quick taps. */
export const REACH = 40
/** What changes later than this after a tap meets no second one. */
const LATE = 1000

export interface Tap {
  x: number
  y: number
}

/** What a tap pressed, and where it lay. */
export interface Press {
  view: View
  place: ReturnType<typeof placeOf>
}

let last: Tap = { x: 0, y: 0 }
/** Whether a second tap may still come. */
let isRecent = false
let end: ReturnType<typeof setTimeout>
let cover = { draw: (_: Tap) => {}, follow: (_: Press) => {} }

/** Hands over who covers the place of a tap, and looks whether a press has moved what was pressed. */
export function coverTapsWith(drawn: typeof cover) {
  cover = drawn
}

/** Has to be told of each touch in the app. */
export function noteTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  const isSecond = isRecent && Math.hypot(x - last.x, y - last.y) < REACH
  if (!isSecond) last = { x, y }
  isRecent = true
  clearTimeout(end)
  // Not by the clock: while a busy phone draws a change, the second tap waits too.
  end = setTimeout(() => {
    isRecent = false
  }, LATE)
}

/** To be called when something else has come under the finger: the second of two quick taps must not press it. */
export function coverLastTap() {
  if (isRecent) cover.draw({ ...last })
}

/** Covers the place of the last tap when `what` lies there has become another; a screen reader begins there anew. */
export function useCoverAtChange(what: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only tells when
  useLayoutEffect(() => {
    coverLastTap()
    beginAnew()
  }, [what])
}

/** Covers the place of a press that moves or takes away what was pressed. Returns what has to be told of each press. */
export function usePressCover(view: RefObject<View | null>) {
  const pressed = useRef<Tap>(undefined)
  useLayoutEffect(
    () => () => {
      if (pressed.current === last) coverLastTap()
    },
    [],
  )
  return () => {
    notePress(view.current)
    pressed.current = last
    if (view.current) cover.follow({ view: view.current, place: placeOf(view.current) })
  }
}
