import { useCallback, useEffect, useRef } from 'react'
import { useInFront } from '@/components/screens/useInFront'
import { SEEN } from './seen'

/** For lists that work out by themselves what was seen: `report` gets the top and the bottom of what stood still. */
export function useSeenRange(report: (top: number, bottom: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isInFront = useInFront()
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen in front ends the look at the list
  useEffect(() => () => clearTimeout(timer.current), [isInFront])
  const hasScrolled = useRef(false)

  return useCallback(
    (offset: number, height: number) => {
      clearTimeout(timer.current)
      hasScrolled.current ||= offset > 0
      if (hasScrolled.current) timer.current = setTimeout(() => report(offset, offset + height), SEEN.minimumViewTime)
    },
    [report],
  )
}
