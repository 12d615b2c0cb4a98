import { Gesture } from 'react-native-gesture-handler'
import { useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { type Box, canLie, firstBox, movedBy, type Size, sidesAt, wayBack } from './cropBox'

/** The box over a photo, and the finger that pulls at it. Nothing is drawn anew while it moves. */
export function useCropBox(photo: Size, onDragged: () => void) {
  const box = useSharedValue(firstBox(photo))
  /** How far the box is seen from its place while it is carried, and while it slides back. */
  const shift = useSharedValue({ x: 0, y: 0 })
  const isSliding = useSharedValue(false)
  const grip = useSharedValue<{ sides: (keyof Box)[]; from: Box }>({ sides: [], from: firstBox(photo) })

  const drag = Gesture.Pan()
    .minDistance(0)
    .maxPointers(1)
    .onBegin(({ x, y }) => {
      const from = box.get()
      grip.set({ sides: isSliding.get() ? [] : sidesAt(x, y, from), from })
    })
    .onChange(({ translationX, translationY }) => {
      const { sides, from } = grip.get()
      if (sides.length === 4) {
        shift.set({ x: translationX, y: translationY })
        return
      }
      const next = { ...box.get() }
      for (const side of sides) {
        const place = from[side] + (side === 'left' || side === 'right' ? translationX : translationY)
        if (canLie(side, place, from, photo)) next[side] = place
      }
      box.set(next)
    })
    .onFinalize(() => {
      const { sides, from } = grip.get()
      grip.set({ sides: [], from })
      if (sides.length) scheduleOnRN(onDragged)
      if (sides.length < 4) return

      const dropped = movedBy(shift.get(), from)
      const back = wayBack(dropped, photo)
      box.set(movedBy(back, dropped))
      shift.set({ x: -back.x, y: -back.y })
      if (!back.x && !back.y) return
      isSliding.set(true)
      shift.set(
        withSpring({ x: 0, y: 0 }, undefined, () => {
          isSliding.set(false)
        }),
      )
    })

  return { box, shift, drag }
}
