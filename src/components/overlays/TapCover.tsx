import { useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { coverLastTap, coverTapsWith, type Press, REACH, type Tap } from '@/core/lastTap'
import { placeOf } from '@/platform/views/placeOf'
import { unseenCover } from './unseenCover'

/** The second of two quick taps comes up to 300 ms after the first; a browser presses only when the finger goes. */
const DOUBLE_TAP = 500
/** What lies in a sheet is drawn one step after the piece that holds it, and that may be a sheet too. */
const STEPS = 3
/** A button that has moved less is still under the finger. */
const NUDGE = 10

/** Lies over the place of the last tap, above everything, while a second one may belong to it. */
export function TapCover() {
  const [tap, setTap] = useState<Tap>()
  const [press, setPress] = useState<Press & { steps?: number }>()
  useLayoutEffect(() => coverTapsWith({ draw: setTap, follow: setPress }), [])

  // As soon as the press has had its effect: whoever waits for the next frame may come after the second tap.
  useLayoutEffect(() => {
    if (!press) return
    const { view, place, steps = 1 } = press
    const { x, y } = placeOf(view)
    if (Math.hypot(x - place.x, y - place.y) > NUDGE) coverLastTap()
    else if (steps < STEPS) setPress({ view, place, steps: steps + 1 })
  }, [press])

  useEffect(() => (tap ? onceShown(() => setTap(undefined), DOUBLE_TAP) : undefined), [tap])

  return tap && <View style={[styles.spot, { left: tap.x - REACH, top: tap.y - REACH }]} />
}

/** Runs a task some time after the coming frame: a slow phone may take as long to paint a change as a second tap to come. */
function onceShown(task: () => void, time: number) {
  let timer: ReturnType<typeof setTimeout>
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => {
      timer = setTimeout(task, time)
    })
  })
  return () => {
    cancelAnimationFrame(frame)
    clearTimeout(timer)
  }
}

const styles = StyleSheet.create({
  spot: {
    position: 'absolute',
    zIndex: 3e6,
    width: 2 * REACH,
    height: 2 * REACH,
    ...unseenCover,
  },
})
