import { showMention } from '@/actions/app/mention'
import { loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _delete, _get, _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import {
  setCurrentEditPost,
  setFetchingPostList,
  setFetchingPostListLoadMore,
  setPostList,
  setPostListHasMore,
} from '@/store/post'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id, Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { feedEntry } from '@/utils/answers/feed'
import { joinPages, pageOf } from '@/utils/answers/page'
import { without, withPin, withReturned } from '@/utils/feedEntries'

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

const changeShop =
  (change: (entries: FeedEntry[]) => FeedEntry[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { postList } = getState().post
    dispatch(setPostList({ ...postList, data: change(postList.data ?? []) }))
  }

const tell = (mentionText: string) => showMention({ mentionText, mentionId: 'editPostSheet' })

/** Pins or unpins the entry being worked on. Its mark changes at once, its place with the reload. */
export const pinProductOrPostToTop = createAppAsyncThunk(
  'Post/pinProductOrPostToTop',
  async ({ isTop = false }: { isTop?: boolean } | undefined = {}, { dispatch, getState }) => {
    const { item } = getState().post.currentEditPost
    if (!item) return
    dispatch(changeShop(withPin(item, isTop)))
    try {
      const apiUrl = '/kelpa/v2/feeds/collection/top'
      await _post({ apiUrl, id: 0, sourceId: item.id, isTop, type: 'Feed', inTurn: true })
    } catch (error) {
      requestFailure(error)
      dispatch(changeShop(withPin(item, !isTop)))
      return
    }
    void dispatch(getPostList())
    void dispatch(tell(isTop ? 'Item pinned.' : 'Item unpinned.'))
  },
)

/** Deletes the entry being worked on. It goes at once, and returns if the service keeps it. */
export const deletePostFromMasnory = createAppAsyncThunk(
  'Post/deletePostFromMasnory',
  async (_: undefined, { dispatch, getState }) => {
    const { currentEditPost, postList } = getState().post
    const { item } = currentEditPost
    if (!item) return
    const place = postList.data?.findIndex(({ id }) => id === item.id) ?? -1
    dispatch(changeShop(without(item)))
    try {
      await _delete({ apiUrl: `/kelpa/v2/feeds/batch?ids=${encodeURIComponent(item.id)}` })
    } catch (error) {
      requestFailure(error)
      if (place >= 0) dispatch(changeShop(withReturned(item, place)))
      return
    }
    // a page that was on its way may have brought it back
    dispatch(changeShop(without(item)))
    if (getState().post.currentEditPost.item?.id === item.id) dispatch(setCurrentEditPost({}))
    void dispatch(tell('Item deleted.'))
  },
)
