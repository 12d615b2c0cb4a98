import { type RefObject, useLayoutEffect, useRef } from 'react'
import type { GestureResponderEvent, View } from 'react-native'
import { beginAnew, notePress } from '@/platform/screenReader/readerPlace'
import { placeOf } from '@/platform/views/placeOf'

/** How far a finger may stray between two quick taps. */
export const REACH = 40
/** Milliseconds after which no second quick tap comes any more. */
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

/** For `TapCover`: `draw` covers the place of a tap, `follow` does so if what was pressed has moved. */
export function coverTapsWith(drawn: typeof cover) {
  cover = drawn
}

/** To be called at each touch in the app. */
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

/** Covers the place of a press that moves or takes away what was pressed. Returns what to call at each press. */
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
