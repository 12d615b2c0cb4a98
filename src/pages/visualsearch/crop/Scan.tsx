/*
 * Runs a band of light down the box in an endless loop. An effect drives one shared value from 0
 * to 1, and the animated style turns it into a distance and an opacity. The box's size sets both
 * the time and the way of a pass, so a new size starts the loop afresh.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { pt } from '@/core/look/pt'
import { loadingRole } from '@/platform/screenReader/loadingRole'
import type { Box } from './cropBox'
import { getDuration } from './getDuration'

const EDGE = pt(40)
const SIDE = pt(17)
const SHINE = [
  'rgba(217, 217, 217, 0)',
  'rgba(236, 236, 236, 0.8)',
  '#FAFAFA',
  'rgba(234, 234, 234, 0.8)',
  'rgba(217, 217, 217, 0)',
] as const

/** A light that runs down over the box again and again, while what lies in it is searched for. */
export function Scan({ box: { left, top, right, bottom } }: { box: Box }) {
  const width = right - left
  const height = bottom - top
  const progress = useSharedValue(0)

  useEffect(() => {
    const pass = { duration: getDuration(width, height), easing: Easing.linear, reduceMotion: ReduceMotion.Never }
    // Each repeat begins again from the value the loop started with, so a loop restarted halfway
    // would otherwise skip the upper part of the box.
    progress.set(0)
    // The only sign that something happens.
    progress.set(withRepeat(withTiming(1, pass), -1, false, undefined, ReduceMotion.Never))
  }, [progress, width, height])

  // Full light for the first 70% of the way, then it fades: in a box 500 high, progress 0.85 is
  // 425 down at half opacity.
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.7, 1], [1, 1, 0]),
    transform: [{ translateY: progress.get() * height }],
  }))

  // The margins take at most half of the height, so a low box still shows some of the light.
  return (
    <View {...loadingRole} accessibilityLabel="Searching" style={[styles.box, { left, top, width, height }]}>
      <View style={[styles.band, { marginVertical: Math.min(EDGE, height / 4) }]}>
        <Animated.View style={[styles.bar, motion]}>
          <LinearGradient colors={SHINE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.shine} />
        </Animated.View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { position: 'absolute' },
  band: { flex: 1, overflow: 'hidden' },
  bar: { height: pt(10), marginHorizontal: SIDE },
  shine: { height: pt(8) },
})
