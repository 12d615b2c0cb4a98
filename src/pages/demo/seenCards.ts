import { useEffect, useRef } from 'react'

interface Stretch {
  top: number
  height: number
}

/** Less of the list than this in the window shows nothing. */
const LEAST = 20
const REST = 3000
/** In which a list that was let go begins to glide. */
const LETTING_GO = 500

/** The places of the cards in sight, at least half of each below the list's upper edge. All lengths are the window's. */
export function seenCards(cards: readonly Stretch[], list: Stretch, windowHeight: number) {
  const end = list.top + list.height
  if (list.top > windowHeight || end < LEAST) return []
  const bottom = Math.min(end, windowHeight)
  return cards.flatMap(({ top, height }, place) => (top < bottom && top > list.top - height / 2 ? [place] : []))
}

/** Calls back once a scrolled list has rested for a while; for the list's scroll view. */
export function useRest(onRest: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isGliding = useRef(false)
  useEffect(() => () => clearTimeout(timer.current), [])

  const wait = (time: number, next: () => void) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(next, time)
  }
  const rest = () => wait(REST, onRest)
  return {
    onScrollBeginDrag: () => clearTimeout(timer.current),
    onScrollEndDrag: () => wait(LETTING_GO, () => isGliding.current || rest()),
    onMomentumScrollBegin() {
      isGliding.current = true
    },
    onMomentumScrollEnd() {
      isGliding.current = false
      rest()
    },
  }
}
