import { loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { setFetchingPostList, setFetchingPostListLoadMore, setPostList, setPostListHasMore } from '@/store/post'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id, Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { feedEntry } from '@/utils/answers/feed'
import { joinPages, pageOf } from '@/utils/answers/page'

/** The creator's shop; after a failure what was loaded last stays on screen. */
const shop: PagedList<Page<FeedEntry>> = {
  name: 'post/postList',
  busy: setFetchingPostList,
  busyMore: setFetchingPostListLoadMore,
  store: page => [setPostListHasMore(!!page.pagination?.cursor), setPostList(page)],
  next: ({ post }) => post.postList.pagination?.cursor,
  join: ({ post }, page) => joinPages(post.postList, page),
}

export const getPostList = createAppAsyncThunk(
  'Post/getPostList',
  ({ collectionId }: { collectionId?: Id } | undefined = {}, { dispatch }) => {
    const query = { count: 10, isRetProduct: true, isSharePage: false, ...(collectionId && { collectionId }) }
    const ask = (cursor?: string) =>
      _get({ apiUrl: '/kelpa/v2/feeds', data: { ...(cursor && { cursor }), ...query } }, pageOf(feedEntry))
    return dispatch(loadList(shop, ask))
  },
)

export const getPostListLoadMore = createAppAsyncThunk('Post/getPostListLoadMore', (_: undefined, { dispatch }) =>
  dispatch(loadMore(shop)),
)
