/*
 * Lets a finger pull the content down when the scroll view is at its top, and leaves other drags
 * to the scroll view. The gesture is activated by hand: the first touch is noted, and the first
 * move beyond the slop decides between pulling and failing. The scroll view's offset is kept in a
 * shared value for that decision.
 */
import { cloneElement } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { PullAreaProps } from './PullArea.types'

/** Less than what makes the system's own scroll view claim the finger. */
const SLOP = 6

export function PullArea({ pulled, onRelease, style, header, scrollView, scrollViewStyle }: PullAreaProps) {
  const offset = useSharedValue(0)
  const start = useSharedValue<{ x: number; y: number } | null>(null)

  const pull = Gesture.Pan()
    .manualActivation(true)
    .onTouchesDown(({ allTouches: [touch] }) => {
      if (touch) start.value = { x: touch.absoluteX, y: touch.absoluteY }
    })
    .onTouchesMove(({ allTouches: [touch] }, gesture) => {
      if (!touch || !start.value) return
      const across = Math.abs(touch.absoluteX - start.value.x)
      const down = touch.absoluteY - start.value.y
      if (Math.max(across, Math.abs(down)) < SLOP) return
      // Decided once for each touch: without a start, later moves return early.
      start.value = null
      // At the top, 3 across and 7 down pulls; 7 across and 3 down fails. An offset below zero, as
      // in an overscroll, counts as the top.
      if (offset.value <= 0 && down > across) gesture.activate()
      else gesture.fail()
    })
    .onUpdate(({ translationY }) => {
      // A finger that goes back above its start gives 0, not a negative pull.
      pulled.value = Math.max(0, translationY)
    })
    .onEnd(() => scheduleOnRN(onRelease))

  return (
    <GestureDetector gesture={pull}>
      <View style={style} collapsable={false}>
        {header}
        <Animated.View style={scrollViewStyle}>
          {scrollView &&
            cloneElement(scrollView, {
              // Replaces the scroll view's own handler, so that one has to be called from here.
              onScroll(event) {
                offset.value = event.nativeEvent.contentOffset.y
                scrollView.props.onScroll?.(event)
              },
            })}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}
