import type { AnimationItem } from 'lottie-web'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { LottieProps } from './Lottie.types'

export function Lottie({ source, style }: LottieProps) {
  const frame = useRef<View>(null)

  useEffect(() => {
    let animation: AnimationItem | undefined
    let closed = false
    // what nobody sees costs nothing
    const watcher = new IntersectionObserver(([entry]) => {
      if (entry?.isIntersecting) animation?.play()
      else animation?.pause()
    })
    // the player is larger than all our animations together: it comes with the first of them
    const showWith = ({ default: player }: typeof import('lottie-web/build/player/lottie_light')) => {
      const container = frame.current as unknown as Element | null
      if (closed || !container) return
      animation = player.loadAnimation({
        container,
        animationData: structuredClone(source), // the player writes into it
        loop: true,
        autoplay: false,
      })
      watcher.observe(container)
    }
    import('lottie-web/build/player/lottie_light').then(showWith, () => {}) // without a network its place stays empty
    return () => {
      closed = true
      watcher.disconnect()
      animation?.destroy()
    }
  }, [source])

  return <View ref={frame} style={style} />
}
