import type { AnimationItem, LottiePlayer } from 'lottie-web'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { LottieProps } from './Lottie.types'

/** Larger than all our animations together: it comes with the first of them. */
let player: LottiePlayer | undefined

async function fetchPlayer() {
  player = (await import('lottie-web/build/player/lottie_light')).default
}

/** Until the player is there, a wheel turns in the animation's place: most of them tell that something loads. */
export function Lottie({ source, style }: LottieProps) {
  const frame = useRef<View>(null)
  const [hasPlayer, setHasPlayer] = useState(player !== undefined)

  useEffect(() => {
    if (!hasPlayer)
      fetchPlayer().then(
        () => setHasPlayer(true),
        () => {},
      ) // without a network the wheel stays
  }, [hasPlayer])

  useEffect(() => {
    const container = frame.current as unknown as Element
    if (hasPlayer && player) return play(player, container, source)
  }, [hasPlayer, source])

  return (
    <View ref={frame} style={style}>
      {!hasPlayer && <Wheel height={StyleSheet.flatten(style)?.height} />}
    </View>
  )
}

function play(player: LottiePlayer, container: Element, source: LottieProps['source']) {
  const animation: AnimationItem = player.loadAnimation({
    container,
    animationData: structuredClone(source), // the player writes into it
    loop: true,
    autoplay: false,
  })
  // what nobody sees costs nothing
  const watcher = new IntersectionObserver(([entry]) => {
    if (entry?.isIntersecting) animation.play()
    else animation.pause()
  })
  watcher.observe(container)
  return () => {
    watcher.disconnect()
    animation.destroy()
  }
}

/** Like the ring of the app's loading sign, which takes its place. */
function Wheel({ height }: { height: unknown }) {
  const size = typeof height === 'number' ? height * 0.6 : 20
  return (
    <View aria-hidden style={styles.middle}>
      <View style={[styles.wheel, { width: size, height: size, borderRadius: size / 2, borderWidth: size / 12 }]} />
    </View>
  )
}

/** The browser turns it by itself, however busy the app is. */
const turning = {
  animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  animationDuration: '0.75s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  wheel: { ...turning, borderColor: '#E9E9E9', borderTopColor: '#222222' },
})
