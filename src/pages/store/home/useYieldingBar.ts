import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { Platform } from 'react-native'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { pt } from '@/core/look/pt'

/** The bar's height. */
const ROOM = pt(80)

interface BarPlace {
  /** The bar stands over the list. */
  isOver: boolean
  /** Another list is on its way. */
  isChanging: boolean
}

/** On iOS the bar over the feed gives way while the creator reads on, and comes back when she scrolls up. */
export function useYieldingBar({ isOver, isChanging }: BarPlace) {
  /** From 0 to 1. */
  const gone = useSharedValue(0)
  const lastRest = useRef(0)
  const bar = useAnimatedStyle(() => ({ opacity: 1 - gone.get(), transform: [{ translateY: gone.get() * ROOM }] }))
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: -gone.get() * ROOM }] }))

  const showAtOnce = useCallback(() => {
    gone.set(0)
    lastRest.current = 0
  }, [gone])
  useFocusEffect(showAtOnce)
  useEffect(() => {
    if (isChanging) showAtOnce()
  }, [isChanging, showAtOnce])

  const onRest = (offset: number) => {
    if (offset === lastRest.current) return
    // Above the top the list only bounces.
    const isBack = offset < lastRest.current || lastRest.current < 0
    lastRest.current = offset
    gone.set(withTiming(isBack ? 0 : 1, { duration: 500 }))
  }

  if (Platform.OS !== 'ios' || !isOver) return {}
  // The list reaches below its window by as much as it moves up.
  return { bar, list: [{ marginBottom: -ROOM }, moved], feed: { onRest, roomBelow: ROOM } }
}
