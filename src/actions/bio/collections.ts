import { type AskOptions, type LoadedList, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { showAtOnce } from '@/actions/showAtOnce'
import { _get, _post } from '@/core/client/client'
import { remove } from '@/core/client/remove'
import { requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { showMention } from '@/core/messages/showMention'
import {
  setCollectionsList,
  setCollectionsListFailed,
  setDetailFailed,
  setDetailFetching,
  setDetailFetchingLoadMore,
  setDetailHasMore,
  setItemCollectionDetailList,
  setUnsavedEdits,
} from '@/store/collections'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id, Page } from '@/types/common'
import type { Collection, CollectionPage, FeedEntry } from '@/types/feed'
import { collection, collectionPage } from '@/utils/answers/feed'
import { joinRows, pageOf } from '@/utils/answers/page'
import { entryKey } from '@/utils/entryKey'
import { inOrder, pinnedFirst, without, withReturned } from './listChanges'
import { showWholeShop } from './post'

// Whatever fails here leaves on screen what was loaded last.

const collections: LoadedList<Page<Collection>> = {
  name: 'collections/collectionsList',
  failed: setCollectionsListFailed,
  store: ({ data }) => [setCollectionsList(data)],
}

export const askCollections = (purpose?: string) =>
  _get({ apiUrl: '/kelpa/v2/feeds/collections', purpose, data: { isSharePage: false } }, pageOf(collection))

export const getCollectionsList = createAppAsyncThunk('Collections/getCollectionsList', (_: undefined, { dispatch }) =>
  dispatch(loadList(collections, () => askCollections())),
)

type Change<Item> = (items: Item[]) => Item[]

const changeList = (change: Change<Collection>) => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(setCollectionsList(change(getState().collections.collectionsList)))

export const sortCollectionsList = createAppAsyncThunk(
  'Collections/sortCollectionsList',
  async (ids: Id[], { dispatch, getState }) => {
    const before = getState().collections.collectionsList.map(({ id }) => id)
    const sort = () => _post({ apiUrl: '/kelpa/v2/feeds/collection/sort', ids, inTurn: true })
    const isDone = await dispatch(showAtOnce(changeList(inOrder(ids)), changeList(inOrder(before)), sort))
    if (isDone) void dispatch(getCollectionsList())
  },
)

/** Deletes a collection; its posts and products stay in the shop. */
export const deleteCollectionsList = createAppAsyncThunk(
  'Collections/deleteCollectionsList',
  async (id: Id, { dispatch, getState }) => {
    const before = getState().collections.collectionsList
    const send = () => remove({ apiUrl: `/kelpa/v2/feeds/collection/${segment(id)}` })
    const isDone = await dispatch(showAtOnce(changeList(without(id)), changeList(withReturned(id, before)), send))
    if (!isDone) return
    const { unsavedEdits } = getState().collections
    dispatch(setUnsavedEdits(unsavedEdits.filter(edit => edit.id !== id)))
    void dispatch(getCollectionsList())
  },
)

/** The collection that the editor shows in place of the whole shop. */
const openCollection: PagedList<CollectionPage> = {
  name: 'collections/itemCollectionDetailList',
  busy: setDetailFetching,
  busyMore: setDetailFetchingLoadMore,
  failed: setDetailFailed,
  store: page => [setDetailHasMore(!!page.page?.cursor), setItemCollectionDetailList(page)],
  next: ({ collections }) => collections.itemCollectionDetailList.page?.cursor,
  join: ({ collections }, { data, page }) => ({
    data: { id: data.id, data: joinRows(collections.itemCollectionDetailList.data?.data, data.data) },
    page,
  }),
}

/** For a collection that was deleted on another device. */
export const tellGone = (dispatch: AppDispatch) => {
  void dispatch(getCollectionsList())
  void dispatch(showMention({ mentionText: 'This collection no longer exists.', isUrgent: true }))
}

/** Asks for entries of a collection, page by page. One that is gone is left. */
export const entriesOf = (id: Id, leave: () => void) => async (cursor?: string, options?: AskOptions) => {
  const data = { count: 10, cursor: cursor ?? '', isRetProduct: true, isSharePage: false, id, ...options }
  try {
    return await _get({ apiUrl: '/kelpa/v2/feeds/collection', data }, collectionPage)
  } catch (error) {
    if (requestFailure(error).isGone) leave()
    throw error
  }
}

/** Brings the whole shop in place of a collection that is gone, if its tab is still the chosen one. */
const closeGone = (id: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { changeClickCollection, itemCollectionDetailList } = getState().collections
  if (!changeClickCollection || itemCollectionDetailList.data?.id !== id) return
  dispatch(showWholeShop)
  dispatch(tellGone)
}

/** Opens a collection in the editor. */
export const getCollectionDetail = createAppAsyncThunk(
  'Collections/getCollectionDetail',
  ({ id }: { id: Id }, { dispatch, getState }) => {
    // Under its tab no other collection may show, however long this one takes.
    const isOther = getState().collections.itemCollectionDetailList.data?.id !== id
    if (isOther) dispatch(setItemCollectionDetailList({ data: { id, data: [] } }))
    const leave = () => dispatch(closeGone(id))
    return dispatch(loadList(openCollection, entriesOf(id, leave)))
  },
)

export const getCollectionDetailLoadMore = createAppAsyncThunk(
  'Collections/getCollectionDetailLoadMore',
  (_: undefined, { dispatch }) => dispatch(loadMore(openCollection)),
)

/** Changes what is shown of a collection, if it still is. */
const changeOpenCollection =
  (id: Id, change: Change<FeedEntry>) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { data, page } = getState().collections.itemCollectionDetailList
    if (data?.id !== id) return
    const entries = change(data.data)
    const total = (page?.total ?? 0) + entries.length - data.data.length
    dispatch(setItemCollectionDetailList({ data: { id, data: entries }, page: { ...page, total } }))
  }

/** Loads a collection again if the editor shows it. */
export const reloadOpenCollection = (id: Id) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().collections.itemCollectionDetailList.data?.id === id) void dispatch(getCollectionDetail({ id }))
}

/** Pins or unpins an entry within a collection; `sourceId` is its `uniqueCode`. */
export const collectionPinToTop = createAppAsyncThunk(
  'Collections/collectionPinToTop',
  async ({ id, sourceId, isTop }: { id: Id; sourceId: Id; isTop: boolean }, { dispatch, getState }) => {
    const before = getState().collections.itemCollectionDetailList.data?.data.map(entry => entry.id) ?? []
    const mark = (isPinned: boolean) => (entries: FeedEntry[]) =>
      entries.map(entry => (entry.uniqueCode === sourceId ? { ...entry, isTop: isPinned } : entry))
    const change = changeOpenCollection(id, entries => pinnedFirst(mark(isTop)(entries)))
    const undo = (dispatch: AppDispatch) => {
      dispatch(changeOpenCollection(id, entries => inOrder(before)(mark(!isTop)(entries))))
      dispatch(reloadOpenCollection(id)) // the entry may have gone meanwhile
    }
    const pin = { apiUrl: '/kelpa/v2/feeds/collection/top', id, isTop, type: 'Collection', sourceId }
    const isDone = await dispatch(showAtOnce(change, undo, () => _post({ ...pin, inTurn: true })))
    if (!isDone) return
    void dispatch(showMention({ mentionText: isTop ? 'Item pinned.' : 'Item unpinned.' }))
    dispatch(reloadOpenCollection(id))
  },
)

/** Takes an entry out of a collection; `sourceId` is its `entryKey`. */
export const deleteCollectionDetail = createAppAsyncThunk(
  'Collections/deleteCollectionDetail',
  async ({ id, sourceId }: { id: Id; sourceId: Id }, { dispatch, getState }) => {
    const before = getState().collections.itemCollectionDetailList.data?.data ?? []
    const entryId = before.find(entry => entryKey(entry) === sourceId)?.id ?? ''
    const apiUrl = `/kelpa/v2/feeds/collection/content/${segment(id)}/${segment(sourceId)}`
    const isDone = await dispatch(
      showAtOnce(
        changeOpenCollection(id, without(entryId)),
        changeOpenCollection(id, withReturned(entryId, before)),
        () => remove({ apiUrl }),
      ),
    )
    if (!isDone) return
    void dispatch(showMention({ mentionText: 'Item removed from this collection.' }))
    dispatch(reloadOpenCollection(id))
    void dispatch(getCollectionsList())
  },
)
