import { useEffect, useRef } from 'react'

interface PagedList {
  data: readonly unknown[]
  onEndReached?: () => void
  hasMore?: boolean
  loading?: boolean
  fetchingLoadMore?: boolean
}

/** Milliseconds until scrolling at the end asks once more, for a page that failed. */
export const PATIENCE = 2000

/** Asks for the next page once for each arrival at the end. The list calls what this returns whenever it scrolls. */
export function useNextPage(
  atEnd: () => boolean,
  { data, onEndReached, hasMore, loading, fetchingLoadMore }: PagedList,
) {
  /** How long the list was when it asked: one that has not grown asks again after a reload or at the next arrival. */
  const asked = useRef({ length: -1, time: 0 })

  function askAtEnd(isScrolling = false) {
    const { length, time } = asked.current
    const isPatient = length === data.length && !(isScrolling && Date.now() - time > PATIENCE)
    if (!atEnd() || loading) asked.current.length = -1
    else if (hasMore && !fetchingLoadMore && !isPatient) {
      asked.current = { length: data.length, time: Date.now() }
      onEndReached?.()
    }
  }
  // a short page leaves the end in sight without any scrolling
  useEffect(() => askAtEnd())

  return () => askAtEnd(true)
}
