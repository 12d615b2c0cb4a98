import { type ReactElement, type ReactNode, useEffect, useState } from 'react'
import {
  Platform,
  RefreshControl,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { pt } from '@/core/pt'
import { PullArea } from '@/platform/PullArea'
import { LoadingDots } from './LoadingDots'

const DOTS_HEIGHT = pt(32) + 40
/** How much less than the finger the content moves. */
const RESISTANCE = 0.5
/** A reload that is over at once still shows, and one that never begins doesn't hold the header open. */
const LEAST_TIME = 400

interface RefreshControlProps {
  /** True while the owner reloads. */
  isRefreshing?: boolean
  onRefresh?: () => void
  /** Where the content begins, if something lies over the top of the list. */
  progressViewOffset?: number
  /** Shown while the list is pulled and reloads, in place of the three dots. */
  indicator?: { height: number; picture: ReactNode }
  /** Both come from the scroll view that this is the `refreshControl` of. */
  style?: StyleProp<ViewStyle>
  children?: ReactElement<ScrollViewProps>
}

/** Pull to refresh. Give it to a list or a scroll view as its `refreshControl`. */
export function KelpaRefreshControl(props: RefreshControlProps) {
  return Platform.OS === 'ios' ? (
    <RefreshControl
      refreshing={!!props.isRefreshing}
      onRefresh={props.onRefresh}
      progressViewOffset={props.progressViewOffset}
    />
  ) : (
    <PullRefresh {...props} />
  )
}

function PullRefresh({
  isRefreshing = false,
  onRefresh,
  progressViewOffset = 0,
  indicator: { height, picture } = { height: DOTS_HEIGHT, picture: <LoadingDots /> },
  style,
  children,
}: RefreshControlProps) {
  const [waiting, setWaiting] = useState(isRefreshing)
  const [headerShows, setHeaderShows] = useState(isRefreshing)
  const pulled = useSharedValue(0)
  const held = useSharedValue(isRefreshing ? height : 0)

  function release() {
    const out = held.value + pulled.value * RESISTANCE
    const far = out >= height
    held.value = out
    pulled.value = 0
    held.value = withTiming(far || waiting ? height : 0)
    if (!far || waiting) return
    setWaiting(true)
    onRefresh?.()
  }

  useEffect(() => {
    if (!waiting || isRefreshing) return
    const timer = setTimeout(() => {
      setWaiting(false)
      held.value = withTiming(0)
    }, LEAST_TIME)
    return () => clearTimeout(timer)
  }, [waiting, isRefreshing, held])

  useAnimatedReaction(
    () => held.value + pulled.value > 0,
    (shows, before) => {
      if (shows !== before) scheduleOnRN(setHeaderShows, shows)
    },
  )

  const headerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: held.value + pulled.value * RESISTANCE - height }],
  }))
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: held.value + pulled.value * RESISTANCE }],
  }))

  return (
    <PullArea
      pulled={pulled}
      onRelease={release}
      style={[style, styles.area]}
      header={
        <Animated.View style={[styles.header, { top: progressViewOffset, height }, headerStyle]}>
          {headerShows && picture}
        </Animated.View>
      }
      scrollView={children}
      scrollViewStyle={[styles.content, contentStyle]}
    />
  )
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  header: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1 },
})
