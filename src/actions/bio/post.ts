/*
 * Loads the creator's shop into the store and pins or deletes the entry being worked on. Both
 * changes go through showAtOnce, which gets the change, its undo and the request, and tells
 * whether it was done. Change and undo are functions on the rows, applied to the list as it is
 * when they are dispatched, so a list loaded in between is not overwritten with an older one.
 */
import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { showAtOnce } from '@/actions/showAtOnce'
import { _get, _post } from '@/core/client/client'
import { remove } from '@/core/client/remove'
import { segment } from '@/core/client/segment'
import { showMention } from '@/core/messages/showMention'
import { setChangeClickCollection, setCurrentItemIndex } from '@/store/collections'
import {
  setCurrentEditPost,
  setFetchingPostList,
  setFetchingPostListLoadMore,
  setPostList,
  setPostListHasMore,
} from '@/store/post'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { Id, Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { feedPage } from '@/utils/answers/feed'
import { joinRows } from '@/utils/answers/page'
import { inOrder, pinnedFirst, without, withReturned } from './listChanges'

/** The creator's shop; after a failure what was loaded last stays on screen. */
const shop: PagedList<Page<FeedEntry>> = {
  name: 'post/postList',
  busy: setFetchingPostList,
  busyMore: setFetchingPostListLoadMore,
  // The cursor decides whether there is more: without one the end of the shop is reached.
  store: page => [setPostListHasMore(!!page.pagination?.cursor), setPostList(page)],
  next: ({ post }) => post.postList.pagination?.cursor,
  // Rows are added to those on screen, while the rest comes from the new page. Its cursor thus
  // replaces the old one, and the next request goes on from there.
  join: ({ post }, page) => ({ ...page, data: joinRows(post.postList.data, page.data) }),
}

export const getPostList = createAppAsyncThunk(
  'Post/getPostList',
  ({ collectionId }: { collectionId?: Id } | undefined = {}, { dispatch }) => {
    // Without a collectionId the key is left out altogether, and the request is for the whole
    // shop.
    const query = { count: 10, isRetProduct: true, isSharePage: false, ...(collectionId && { collectionId }) }
    // The options come last, so they win over a query value of the same name.
    const ask = (cursor?: string, options?: AskOptions) =>
      _get({ apiUrl: '/kelpa/v2/feeds', data: { ...(cursor && { cursor }), ...query, ...options } }, feedPage)
    return dispatch(loadList(shop, ask))
  },
)

export const getPostListLoadMore = createAppAsyncThunk('Post/getPostListLoadMore', (_: undefined, { dispatch }) =>
  dispatch(loadMore(shop)),
)

/** Brings the whole shop up, as it is now, in place of a collection. */
export const showWholeShop = (dispatch: AppDispatch, getState: () => RootState) => {
  // The choice of a collection is reset in any case; only the request depends on being signed in.
  dispatch(setCurrentItemIndex(-1))
  dispatch(setChangeClickCollection(false))
  // its screens close after a sign-out too, when the answer would be a guest's
  if (isSignedIn(getState().userInfo.loginStatus)) void dispatch(getPostList())
}

/**
 * Before the first load there are no rows, and the list stays undefined instead of turning into an
 * empty one. Everything beside the rows, such as the cursor, is kept.
 */
const changeShop =
  (change: (entries: FeedEntry[]) => FeedEntry[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { postList } = getState().post
    if (postList.data) dispatch(setPostList({ ...postList, data: change(postList.data) }))
  }

/** Pins or unpins the entry being worked on. */
export const pinProductOrPostToTop = createAppAsyncThunk(
  'Post/pinProductOrPostToTop',
  async ({ isTop = false }: { isTop?: boolean } | undefined = {}, { dispatch, getState }) => {
    // The entry is fixed here. If the creator turns to another one while the request runs, the
    // request and its undo still concern this one.
    const { currentEditPost, postList } = getState().post
    const { item } = currentEditPost
    if (!item) return
    // Only the order is remembered, not the rows, so an undo does not put old copies of other
    // entries back.
    const before = postList.data?.map(({ id }) => id) ?? []
    const mark = (isPinned: boolean) => (entries: FeedEntry[]) =>
      entries.map(entry => (entry.id === item.id ? { ...entry, isTop: isPinned } : entry))
    // It takes its place at once too: what moves later moves away under the creator's finger.
    const change = changeShop(entries => pinnedFirst(mark(isTop)(entries)))
    // The mark is turned round and the old order restored. With a, b, c and a refused pin of b,
    // the rows go from b, a, c back to a, b, c, with b unpinned.
    const undo = (dispatch: AppDispatch) => {
      dispatch(changeShop(entries => inOrder(before)(mark(!isTop)(entries))))
      void dispatch(getPostList()) // it may have gone meanwhile
    }
    const pin = { apiUrl: '/kelpa/v2/feeds/collection/top', id: 0, sourceId: item.id, isTop, type: 'Feed' }
    const isDone = await dispatch(showAtOnce(change, undo, () => _post({ ...pin, inTurn: true })))
    if (!isDone) return
    // The place shown so far was worked out from the loaded rows alone, so the list is asked for
    // again.
    void dispatch(getPostList())
    void dispatch(showMention({ mentionText: isTop ? 'Item pinned.' : 'Item unpinned.' }))
  },
)

/** Deletes the entry being worked on. */
export const deletePostFromMasnory = createAppAsyncThunk(
  'Post/deletePostFromMasnory',
  async (_: undefined, { dispatch, getState }) => {
    // The list is taken before the removal, because the undo needs the entry and its place from
    // it.
    const { currentEditPost, postList } = getState().post
    const { item } = currentEditPost
    if (!item) return
    const isDone = await dispatch(
      showAtOnce(changeShop(without(item.id)), changeShop(withReturned(item.id, postList.data)), () =>
        remove({ apiUrl: `/kelpa/v2/feeds/batch?ids=${segment(item.id)}` }),
      ),
    )
    if (!isDone) return
    // The creator may have turned to another entry during the request, and clearing without this
    // check would take that one away.
    if (getState().post.currentEditPost.item?.id === item.id) dispatch(setCurrentEditPost({}))
    void dispatch(showMention({ mentionText: 'Item deleted.' }))
  },
)
