import { useEffect, useRef } from 'react'

interface PagedList {
  data: readonly unknown[]
  onEndReached?: () => void
  hasMore?: boolean
  loading?: boolean
  fetchingLoadMore?: boolean
}

/** Asks for the next page once for each arrival at the end. The list calls what this returns whenever it may be there. */
export function useNextPage(
  atEnd: () => boolean,
  { data, onEndReached, hasMore, loading, fetchingLoadMore }: PagedList,
) {
  /** How long the list was when it asked: one that has not grown asks again after a reload or at the next arrival. */
  const askedAt = useRef<number>(null)

  function askAtEnd() {
    if (!atEnd() || loading) askedAt.current = null
    else if (hasMore && !loading && !fetchingLoadMore && askedAt.current !== data.length) {
      askedAt.current = data.length
      onEndReached?.()
    }
  }
  // a short page leaves the end in sight without any scrolling
  useEffect(askAtEnd)

  return askAtEnd
}
