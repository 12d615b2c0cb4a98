import { cloneElement, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { type PullAreaProps, RESISTANCE } from './PullArea.types'

/** Less than what makes the system's own scroll view claim the finger. */
const SLOP = 6

export function PullArea({ header, headerHeight, top, isHeld, onRelease, style, scrollView }: PullAreaProps) {
  const scrolled = useSharedValue(0)
  const start = useSharedValue<{ x: number; y: number } | null>(null)
  const moved = useSharedValue(isHeld ? headerHeight : 0)
  const before = useSharedValue(0)
  const [headerShows, setHeaderShows] = useState(isHeld)

  useEffect(() => {
    moved.value = withTiming(isHeld ? headerHeight : 0)
  }, [isHeld, headerHeight, moved])

  useAnimatedReaction(
    () => moved.value > 0,
    (shows, showed) => {
      if (shows !== showed) scheduleOnRN(setHeaderShows, shows)
    },
  )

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
      start.value = null
      if (scrolled.value <= 0 && down > across) gesture.activate()
      else gesture.fail()
    })
    .onStart(() => {
      before.value = moved.value
    })
    .onUpdate(({ translationY }) => {
      moved.value = before.value + Math.max(0, translationY) * RESISTANCE
    })
    .onEnd(() => {
      const isFar = moved.value >= headerHeight
      moved.value = withTiming(isFar || isHeld ? headerHeight : 0)
      scheduleOnRN(onRelease, isFar)
    })

  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: moved.value }] }))

  return (
    <GestureDetector gesture={pull}>
      <View style={[style, styles.area]} collapsable={false}>
        <Animated.View style={[styles.content, motion]}>
          <View style={[styles.header, { top: top - headerHeight, height: headerHeight }]}>
            {headerShows && header}
          </View>
          {scrollView &&
            cloneElement(scrollView, {
              onScroll(event) {
                scrolled.value = event.nativeEvent.contentOffset.y
                scrollView.props.onScroll?.(event)
              },
            })}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  content: { flex: 1 },
  header: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
})
