import { useEffect, useRef } from 'react'
import { useInFront } from '@/components/screens/useInFront'
import { useReducedMotion, useScreenReaderOn } from '@/platform/system/accessSettings'

/**
 * Turns again and again while the screen is in front and nobody listens to it. `resume` ends a pause, and gives the page
 * a whole interval.
 */
export function usePageTurns(turn: () => void, interval?: number) {
  const isInFront = useInFront()
  const prefersRest = useReducedMotion()
  const isReadOut = useScreenReaderOn()
  const pace = isInFront && !prefersRest && !isReadOut ? interval : undefined

  const latest = useRef(turn)
  latest.current = turn
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)

  const pause = () => clearInterval(timer.current)
  const resume = () => {
    pause()
    if (pace) timer.current = setInterval(() => latest.current(), pace)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: both only use what the pace decides
  useEffect(() => {
    resume()
    return pause
  }, [pace])

  return { pause, resume }
}
