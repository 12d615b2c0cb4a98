import { useCallback, useEffect, useState } from 'react'
import { _get } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { setting } from '@/core/setting'
import type { Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { feedEntry } from '@/utils/answers/feed'
import { joinPages, pageOf } from '@/utils/answers/page'

const askFor = (cursor: string) =>
  _get(
    {
      apiUrl: '/_/kelpa/v2/feeds',
      data: { count: 15, cursor, userId: setting('DEMO_USER_ID'), isRetProduct: true, isSharePage: false },
    },
    pageOf(feedEntry),
  )

/** Somebody's posts, as long as the screen lives. A page that can't be loaded changes nothing. */
export function useFeed() {
  const [feed, setFeed] = useState<Page<FeedEntry>>({ data: [] })
  const [busy, setBusy] = useState<'refreshing' | 'loading' | undefined>('refreshing')
  const [isComplete, setIsComplete] = useState(false)

  const load = useCallback(async (cursor = '') => {
    setBusy(cursor ? 'loading' : 'refreshing')
    try {
      const page = await askFor(cursor)
      setFeed(before => (cursor ? joinPages(before, page) : page))
      setIsComplete(!page.data.length || !page.pagination?.cursor)
    } catch (error) {
      if (requestFailure(error).isCanceled) return
    }
    setBusy(undefined)
  }, [])

  useEffect(() => void load(), [load])
  return { entries: feed.data, busy, isComplete, reload: load, loadMore: () => load(feed.pagination?.cursor) }
}
