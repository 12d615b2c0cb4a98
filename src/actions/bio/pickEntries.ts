/*
 * Loads the shop in pages for the creator to pick from, and marks each row with whether the edited
 * collection holds it and whether it is ticked. Ticks have no list of their own: they live on the
 * rows in the store, so a newly loaded page has to take them over from the rows there.
 */
import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { setFetchingPostList, setFetchingPostListLoadMore, setPostList, setPostListHasMore } from '@/store/collections'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { feedPage } from '@/utils/answers/feed'
import { joinRows } from '@/utils/answers/page'
import { entryKey, holds } from '@/utils/entryKey'

/** The whole shop, to choose from for the collection being edited. */
const shop: PagedList<Page<FeedEntry>> = {
  name: 'collections/postList',
  busy: setFetchingPostList,
  busyMore: setFetchingPostListLoadMore,
  // A missing or empty cursor means that this was the last page.
  store: page => [setPostListHasMore(!!page.pagination?.cursor), setPostList(page)],
  next: ({ collections }) => collections.postList.pagination?.cursor,
  join: ({ collections }, page) => ({ ...page, data: joinRows(collections.postList.data, page.data) }),
}

/** Marks what the edited copy holds, and what is ticked already. */
function marked({ collections }: RootState, page: Page<FeedEntry>): Page<FeedEntry> {
  // Entries are compared through holds, against the local copy, the local removals and the ticked
  // rows.
  const { localDeleteItemData, localItemData, postList } = collections
  const isHeld = holds(localItemData.data?.data)
  const isRemoved = holds(localDeleteItemData)
  const isTicked = holds(postList.data?.filter(({ checked }) => checked))
  // The local copy outweighs the service: an entry just added counts as held though the service
  // does not say so, and one the service reports as held does not count once it was removed here.
  const mark = (entry: FeedEntry) => ({
    ...entry,
    isCollectContent: isHeld(entry) || (!!entry.isCollectContent && !isRemoved(entry)),
    checked: isTicked(entry),
  })
  return { ...page, data: page.data.map(mark) }
}

export const loadEntriesToPick = () => (dispatch: AppDispatch, getState: () => RootState) => {
  // A collection that is not saved yet has no id, and the query then goes without one.
  const collectionId = getState().collections.localItemData.data?.id
  const query = { count: 30, isRetProduct: true, isSharePage: false, ...(collectionId && { collectionId }) }
  const ask = async (cursor?: string, options?: AskOptions) => {
    const data = { ...(cursor && { cursor }), ...query, ...options }
    return marked(getState(), await _get({ apiUrl: '/kelpa/v2/feeds', data }, feedPage))
  }
  return dispatch(loadList(shop, ask))
}

export const loadMoreEntriesToPick = () => loadMore(shop)

/** Ticks an entry, or takes the tick away, wherever its product stands in the shop. */
export const tickEntry = (ticked: FeedEntry) => (dispatch: AppDispatch, getState: () => RootState) => {
  // The new value comes from the entry that was touched, not from each row. If that one was
  // ticked, all rows with its key end up unticked, even one that differed before.
  const { postList } = getState().collections
  const tick = (entry: FeedEntry) =>
    entryKey(entry) === entryKey(ticked) ? { ...entry, checked: !ticked.checked } : entry
  dispatch(setPostList({ ...postList, data: postList.data?.map(tick) }))
}
