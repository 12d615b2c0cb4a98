import { Children, type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { slowingDown } from '@/core/look/slowingDown'
import { swallowClick } from '@/platform/input/swallowClick'
import { SpokenButtons } from '@/platform/screenReader/SpokenButtons'
import { sayAloud, unspoken } from '@/platform/screenReader/spoken'
import { clipped } from '@/platform/views/clipped'
import { usePageTurns } from './usePageTurns'

/** A quick swipe turns the page as if the finger had gone on for this many seconds. */
const MOMENTUM = 0.2

export interface PagerHandle {
  goTo: (index: number) => void
}

interface PagerProps {
  /** Of one page. */
  width: number
  firstPage?: number
  /** Goes on from the last page to the first, and back. */
  loop?: boolean
  /** Turns a loop by itself, each time after so many milliseconds of rest. */
  turnEvery?: number
  /** Of a turn, in milliseconds. */
  duration?: number
  /** Leaves the turning to `goTo`. */
  locked?: boolean
  /** Follows the pages while they move: 1.5 is halfway from the second to the third, and a loop ends in front of its length. */
  progress?: SharedValue<number>
  /** Called when the pages come to rest on another one. */
  onIndexChange?: (index: number) => void
  /** For who has controls of his own that turn the pages. */
  ref?: Ref<PagerHandle>
  /** One per page. */
  children: ReactNode
}

/** Pages side by side that are swiped through; what scrolls up and down inside a page goes on doing so. */
export function Pager({
  width,
  firstPage = 0,
  loop = false,
  turnEvery,
  duration = 250,
  locked = false,
  progress,
  onIndexChange,
  ref,
  children,
}: PagerProps) {
  const count = Children.count(children)
  const goesRound = loop && count > 1
  /** In pages. A loop counts on with each round. */
  const position = useSharedValue(firstPage)
  const goal = useSharedValue(firstPage)
  const grabbedAt = useSharedValue(0)
  const restsOn = useSharedValue(firstPage)
  const [inSight, setInSight] = useState(firstPage)

  const inRound = (place: number) => {
    'worklet'
    return goesRound ? ((place % count) + count) % count : place
  }
  const inReach = (place: number) => {
    'worklet'
    return goesRound ? place : Math.min(Math.max(place, 0), count - 1)
  }

  const rest = (index: number) => {
    setInSight(index)
    onIndexChange?.(index)
  }
  const turnTo = (place: number) => {
    'worklet'
    goal.set(place)
    position.set(
      withTiming(place, { duration, easing: slowingDown }, finished => {
        const index = inRound(place)
        if (!finished || index === restsOn.get()) return
        restsOn.set(index)
        scheduleOnRN(rest, index)
      }),
    )
  }
  /** Takes the shorter way round. */
  const goTo = (index: number) => {
    const rounds = goesRound ? Math.round((goal.get() - index) / count) : 0
    turnTo(index + rounds * count)
  }
  useImperativeHandle(ref, () => ({ goTo }))
  const turnBy = (step: -1 | 1) => {
    const place = inReach(goal.get() + step)
    turnTo(place)
    sayAloud(`${inRound(place) + 1} of ${count}`)
  }

  const turns = usePageTurns(() => turnTo(goal.get() + 1), goesRound ? turnEvery : undefined)

  const swipe = Gesture.Pan()
    .enabled(!locked)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onBegin(() => scheduleOnRN(turns.pause))
    .onStart(({ translationX }) => grabbedAt.set(position.get() + translationX / width))
    .onUpdate(({ translationX }) => position.set(inReach(grabbedAt.get() - translationX / width)))
    .onEnd(({ translationX, velocityX }) => {
      scheduleOnRN(swallowClick)
      const way = translationX + velocityX * MOMENTUM
      const step = Math.abs(way) < width / 3 ? 0 : -Math.sign(way)
      turnTo(inReach(goal.get() + step))
    })
    .onFinalize(() => scheduleOnRN(turns.resume))

  const shown = useDerivedValue(() => inRound(position.get()))
  useAnimatedReaction(
    () => shown.get(),
    place => progress?.set(place),
  )
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -shown.get() * width }] }))
  const afterLast = useAnimatedStyle(() => ({
    transform: [{ translateX: shown.get() > count - 1 ? count * width : 0 }],
  }))

  const heard = inRound(inReach(inSight)) // there may be fewer pages by now
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.window, clipped, { width }]} onBlur={turns.resume}>
        <Animated.View style={[styles.pages, moved]}>
          {Children.map(children, (page, index) => (
            <Animated.View
              {...(index !== heard && unspoken)}
              style={[{ width }, index === 0 && afterLast]}
              // a keyboard reaches the other pages too
              onFocus={() => {
                turns.pause()
                goTo(index)
              }}
            >
              {page}
            </Animated.View>
          ))}
        </Animated.View>
        {!ref && count > 1 && (
          <SpokenButtons
            buttons={[
              { title: 'Previous', onPress: () => turnBy(-1) },
              { title: 'Next', onPress: () => turnBy(1) },
            ]}
          />
        )}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  pages: { flex: 1, flexDirection: 'row' },
})
