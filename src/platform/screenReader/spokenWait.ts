import { useEffect, useRef } from 'react'
import { beginAnew, placeInReach } from './readerPlace'
import { isSaying, sayAloud } from './spoken'

/** Whoever waited less has hardly heard yet where she is. */
const LONG = 1000
/** By then it is known what has come. */
const SOON = 50

let end: ReturnType<typeof setTimeout> | undefined

/** For what stands in the place of something that loads: says when that is there, unless it has something to say by itself. */
export function useSpokenWait(isInSight: boolean) {
  const isHeard = useRef(isInSight)
  useEffect(() => {
    isHeard.current = isInSight
  }, [isInSight])
  useEffect(() => {
    const begun = Date.now()
    clearTimeout(end) // one wait may follow another
    beginAnew()
    return () => {
      if (!isHeard.current || Date.now() - begun < LONG) return
      const place = placeInReach()
      end = setTimeout(() => {
        const hasLeft = place !== placeInReach()
        if (!hasLeft && !isSaying()) sayAloud('Loaded')
      }, SOON)
    }
  }, [])
}
