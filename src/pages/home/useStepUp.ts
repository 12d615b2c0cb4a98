import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

/** After the app's start the creator first gets to see the page. */
export const START_PAUSE = 3500
const STEP_PAUSE = 1000

/** A figure that first shows without its newest part, as it was known at the start, and then steps up to the whole. */
export function useStepUp(whole: number, newest: number, isStart: boolean) {
  const isFocused = useIsFocused()
  const [isWhole, setIsWhole] = useState(newest <= 0)

  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => setIsWhole(true), (isStart ? START_PAUSE : 0) + STEP_PAUSE)
    return () => clearTimeout(timer)
  }, [isFocused, isStart])

  return isWhole ? whole : whole - newest
}
