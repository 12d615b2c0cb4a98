import { Children, type ReactNode, type Ref, useImperativeHandle } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { swallowClick } from '@/platform/input/swallowClick'

/** A quick swipe turns the page as if the finger had gone on for this many seconds. */
const MOMENTUM = 0.2

export interface PagerHandle {
  goTo: (index: number) => void
}

interface PagerProps {
  /** Of one page. */
  width: number
  /** Called when a swipe or `goTo` comes to rest on another page. */
  onIndexChange?: (index: number) => void
  ref?: Ref<PagerHandle>
  /** One per page. */
  children: ReactNode
}

/** Pages side by side that are swiped through; what scrolls up and down inside a page goes on doing so. */
export function Pager({ width, onIndexChange, ref, children }: PagerProps) {
  const last = Children.count(children) - 1
  const index = useSharedValue(0)
  const offset = useSharedValue(0)

  const rest = (next: number) => {
    'worklet'
    const isOther = next !== index.get()
    index.set(next)
    offset.set(
      withTiming(next * width, { duration: 250, easing: Easing.out(Easing.cubic) }, finished => {
        if (finished && isOther && onIndexChange) scheduleOnRN(onIndexChange, next)
      }),
    )
  }

  useImperativeHandle(ref, () => ({ goTo: rest }))

  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({ translationX }) => {
      offset.set(Math.min(Math.max(index.get() * width - translationX, 0), last * width))
    })
    .onEnd(({ translationX, velocityX }) => {
      scheduleOnRN(swallowClick)
      const way = translationX + velocityX * MOMENTUM
      const step = Math.abs(way) < width / 3 ? 0 : -Math.sign(way)
      rest(Math.min(Math.max(index.get() + step, 0), last))
    })

  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }))

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.window, { width }]}>
        <Animated.View style={[styles.pages, moved]}>
          {Children.map(children, page => (
            <View style={{ width }}>{page}</View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
})
