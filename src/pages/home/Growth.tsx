import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { trackPageExposure } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import { compactDollars } from '@/utils/money'
import { START_PAUSE } from './useStepUp'

/** What the last day added: shows for a while, then fades and rises away. */
export function Growth({ cents, orders, isStart }: { cents: number; orders: number; isStart: boolean }) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const label = useRef<View>(null)
  const opacity = useSharedValue(1)
  const offset = useSharedValue(0)

  useEffect(() => {
    if (!isFocused) return
    const pause = isStart ? START_PAUSE : 0
    const easing = Easing.out(Easing.exp)
    opacity.value = withDelay(pause, withTiming(0, { duration: 6000, easing }))
    offset.value = withDelay(pause, withTiming(-10, { duration: 3000, easing }))
    // Under another screen nobody sees it, but it would slow that screen down.
    return () => {
      cancelAnimation(opacity)
      cancelAnimation(offset)
    }
  }, [isFocused, isStart, opacity, offset])

  useEffect(() => {
    if (!isFocused || cents <= 0) return
    label.current?.measureInWindow((_x, y) => {
      if (y < 0) return
      trackPageExposure(dispatch, {
        eventName: 'earnings_orderearningsup_home_expose',
        spmCurr: 'vavorudi.home.earnings.orderearningsup',
        eventData: { order_earnings: compactDollars(orders), order_earnings_up: compactDollars(cents) },
      })
    })
  }, [isFocused, cents, orders, dispatch])

  const fading = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateY: offset.value }] }))
  return (
    <View ref={label} style={styles.label}>
      <Animated.Text style={[styles.text, fading]}>+ ${compactDollars(cents)}</Animated.Text>
    </View>
  )
}

const styles = StyleSheet.create({
  label: { position: 'absolute', top: pt(46), right: pt(24) },
  text: { ...FONTS.SFProText600, fontSize: pt(20), lineHeight: pt(26), color: '#D4002A' },
})
