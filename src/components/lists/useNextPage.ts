import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useRef } from 'react'

interface PagedList {
  data: readonly unknown[] | null | undefined
  onEndReached?: (() => void) | null
  hasMore?: boolean
  loading?: boolean | null
  fetchingLoadMore?: boolean
}

/** Milliseconds until a page that failed is asked for again. They double with each failure, up to the longest pause. */
const PAUSE = 2000
const LONGEST_PAUSE = 60_000

/**
 * Asks for the next page once the end of a list is in view, and again while it stays there after a failure. The list
 * calls what this returns whenever its end may have come into view.
 */
export function useNextPage(
  atEnd: () => boolean,
  { data, onEndReached, hasMore, loading, fetchingLoadMore }: PagedList,
) {
  const navigation = useContext(NavigationContext)
  /** How long the list was when it asked last, and how often it has asked in vain since. */
  const asked = useRef({ length: -1, time: 0, times: 0 })
  const length = data?.length ?? 0
  const isFree = hasMore && !loading && !fetchingLoadMore

  function ask(pause = PAUSE) {
    const last = asked.current
    const isAgain = last.length === length
    if (!atEnd() || loading) last.length = -1
    else if (isFree && !(isAgain && Date.now() - last.time < pause)) {
      asked.current = { length, time: Date.now(), times: isAgain ? last.times + 1 : 0 }
      onEndReached?.()
    }
  }

  const askAgain = useEffectEvent(() => {
    if (navigation?.isFocused() ?? true) ask(0)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload may bring as many rows as before
  useEffect(() => {
    const failed = asked.current
    if (!isFree || failed.length !== length) return
    failed.time = Date.now()
    const timer = setInterval(askAgain, Math.min(PAUSE * 2 ** failed.times, LONGEST_PAUSE))
    return () => clearInterval(timer)
  }, [isFree, data])

  return () => ask()
}
