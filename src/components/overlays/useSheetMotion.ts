import { startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { coverLastTap } from '@/core/lastTap'
import { slowingDown } from '@/core/look/slowingDown'
import { SCROLL_BEGUN } from '@/platform/input/handOffScroll'
import { swallowClick } from '@/platform/input/swallowClick'

const DURATION = 300
/** Let go below this part of its height, or thrown down, a sheet closes. */
const TOO_LOW = 0.35
const THROWN = 800

export interface SheetMotion {
  open: boolean
  /** False while nobody can see it: then it opens and closes at once. */
  isAnimated: boolean
  /** Whether a drag down closes it. */
  gestureEnabled?: boolean
  onBeforeShow?: () => void
  onOpen?: () => void
  /** Once it has gone, whatever closed it. */
  onClose?: () => void
  /** At every move, from 1 (just below the screen) to 0 (fully up). */
  onPositionChanged?: (position: number) => void
}

/** Moves a sheet up, down and with the finger, without React: nothing is drawn anew while it is dragged. */
export function useSheetMotion({
  open,
  isAnimated,
  gestureEnabled = true,
  onBeforeShow,
  onOpen,
  onClose,
  onPositionChanged,
}: SheetMotion) {
  const height = useSharedValue(1)
  /** The part of the sheet that is still below the screen. */
  const position = useSharedValue(1)
  const grabbedAt = useSharedValue(0)

  // The shade answers the tap at once; the panel follows as soon as what it holds is drawn, at each opening.
  const [isFilled, setIsFilled] = useState(false)
  useLayoutEffect(() => {
    startTransition(() => setIsFilled(true))
    return () => setIsFilled(false)
  }, [])
  const shade = useSharedValue(0) // 0 where it only follows the panel

  const isShown = useRef(false)
  const arrive = (goal: 0 | 1) => {
    shade.set(0)
    if (goal === 0) return onOpen?.()
    isShown.current = false
    onClose?.()
  }
  const moveTo = (goal: 0 | 1) => {
    'worklet'
    const duration = isAnimated ? DURATION : 0
    if (goal === 1) shade.set(0)
    position.set(
      withTiming(goal, { duration, easing: slowingDown }, done => {
        if (done) scheduleOnRN(arrive, goal)
      }),
    )
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when it is told to open or close
  useEffect(() => {
    if (open) {
      isShown.current = true
      onBeforeShow?.()
      if (isAnimated) shade.set(withTiming(1, { duration: DURATION, easing: slowingDown }))
    } else if (isShown.current) moveTo(1)
  }, [open])
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (open && isFilled) moveTo(0)
  }, [open, isFilled])

  const isFingerTaken = useSharedValue(false)
  const drag = Gesture.Pan()
    .onTouchesDown((_, finger) => {
      if (isFingerTaken.get()) finger.fail()
    })
    .onTouchesMove((_, finger) => {
      if (isFingerTaken.get()) finger.fail() // where the sheet hears of a touch before the piece in it
    })
    .enabled(gestureEnabled)
    .activeOffsetY(SCROLL_BEGUN)
    .failOffsetY(-10)
    .failOffsetX([-15, 15])
    .onStart(() => {
      shade.set(0)
      grabbedAt.set(position.get())
    })
    .onChange(({ translationY }) => {
      position.set(Math.min(1, Math.max(0, grabbedAt.get() + translationY / height.get())))
    })
    .onEnd(({ velocityY }) => {
      scheduleOnRN(swallowClick)
      moveTo(velocityY > THROWN || (velocityY >= 0 && position.get() > TOO_LOW) ? 1 : 0)
    })

  useAnimatedReaction(
    () => position.get(),
    (now, before) => {
      if (onPositionChanged && now !== before) scheduleOnRN(onPositionChanged, now)
    },
  )

  return {
    position,
    shade,
    isFilled,
    drag,
    isFingerTaken,
    close: () => moveTo(1),
    measure: ({ nativeEvent }: LayoutChangeEvent) => {
      height.set(nativeEvent.layout.height)
      coverLastTap()
    },
  }
}
