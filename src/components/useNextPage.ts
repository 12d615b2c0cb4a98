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
  const askedFor = useRef<readonly unknown[]>(null)

  function askAtEnd() {
    if (!atEnd()) askedFor.current = null
    else if (hasMore && !loading && !fetchingLoadMore && askedFor.current !== data) {
      askedFor.current = data
      onEndReached?.()
    }
  }
  // a short page leaves the end in sight without any scrolling
  useEffect(askAtEnd)

  return askAtEnd
}
