import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import type { MoveOn } from '@/core/moveOn'
import {
  endCollectionEdit,
  setFetchingLocalItemData,
  setFetchingLocalItemDataLoadMore,
  setLocalDeleteItemData,
  setLocalItemData,
  startCollectionEdit,
} from '@/store/collections'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Collection, CollectionPage, FeedEntry } from '@/types/feed'
import type { Navigation } from '@/types/routes'
import { entryKey, holds, withoutRepeats } from '@/utils/entryKey'
import { RequestError } from '@/utils/RequestError'
import { entriesOf, tellGone } from './collections'
import { sendUnsavedCollections } from './saveCollection'

// A collection is edited on a copy: the service hears of the changes when they are saved.

const isNew = ({ checked }: FeedEntry) => checked === true

/** Whether something would be lost if it were left now. */
export const hasCollectionEdits = ({ collections }: RootState) => {
  const { editCollectionsParams, localDeleteItemData, localItemData } = collections
  return Boolean(editCollectionsParams.name || localDeleteItemData.length || localItemData.data?.data.some(isNew))
}

/** What was taken out here stays out, what was added stays in. */
const takePage =
  (id: Id, { data, page }: CollectionPage, isFurther: boolean) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { localDeleteItemData, localItemData } = getState().collections
    if (localItemData.data?.id !== id) return
    const shown = localItemData.data.data
    const isRemoved = holds(localDeleteItemData)
    const stored = data.data.filter(entry => !isRemoved(entry))
    const entries = withoutRepeats(isFurther ? [...shown, ...stored] : [...stored, ...shown.filter(isNew)])
    const total = (page?.total ?? 0) - localDeleteItemData.length + entries.filter(isNew).length
    dispatch(setLocalItemData({ data: { id, data: entries }, page: { ...page, total } }))
  }

const editedEntries = (id: Id): PagedList<CollectionPage> => ({
  name: 'collections/localItemData',
  busy: setFetchingLocalItemData,
  busyMore: setFetchingLocalItemDataLoadMore,
  store: (page, place) => [takePage(id, page, place !== undefined)],
  next: ({ collections }) => collections.localItemData.page?.cursor,
  join: (_, page) => page,
})

/** Loads what the collection being edited holds; a new one holds nothing. One that is gone is left. */
export const loadEditedEntries = (moveOn: MoveOn) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const id = getState().collections.localItemData.data?.id
  if (!id) return
  const ask = async (cursor?: string, options?: AskOptions) => {
    await dispatch(sendUnsavedCollections())
    // what the service has not taken yet would seem undone
    if (getState().collections.unsavedEdits.some(edit => edit.id === id))
      throw new RequestError('The last changes are not saved yet')
    return entriesOf(id, () => moveOn(screen => dispatch(leaveGone(screen))))(cursor, options)
  }
  await dispatch(loadList(editedEntries(id), ask))
}

const leaveGone = (screen: Navigation) => (dispatch: AppDispatch) => {
  dispatch(endCollectionEdit())
  screen.goBack()
  dispatch(tellGone)
}

export const loadMoreEditedEntries = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const id = getState().collections.localItemData.data?.id
  if (id) await dispatch(loadMore(editedEntries(id)))
}

/** Starts the edit of a collection, or of a new one. */
export const editCollection =
  (moveOn: MoveOn, collection: Partial<Collection> = {}) =>
  (dispatch: AppDispatch) => {
    dispatch(startCollectionEdit(collection))
    void dispatch(loadEditedEntries(moveOn))
  }

export const removeEditedEntry = (entry: FeedEntry) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { localDeleteItemData, localItemData } = getState().collections
  const { data, page } = localItemData
  const entries = data?.data.filter(other => entryKey(other) !== entryKey(entry))
  if (!data || !entries || entries.length === data.data.length) return
  dispatch(setLocalItemData({ data: { ...data, data: entries }, page: { ...page, total: (page?.total ?? 1) - 1 } }))
  // the service never had what was only added here
  if (!isNew(entry)) dispatch(setLocalDeleteItemData([...localDeleteItemData, entry]))
}

/** Takes the ticked entries into the collection being edited. What was taken out of it before comes back as it was. */
export const addPageSaveClick = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { localDeleteItemData, localItemData, postList } = getState().collections
  const { data, page } = localItemData
  const ticked = (postList.data ?? []).filter(isNew)
  const isTicked = holds(ticked)
  const before = data?.data ?? []
  const entries = withoutRepeats([...before, ...localDeleteItemData.filter(isTicked), ...ticked])
  const total = (page?.total ?? 0) + entries.length - before.length
  dispatch(setLocalItemData({ data: { id: data?.id ?? '', data: entries }, page: { ...page, total } }))
  dispatch(setLocalDeleteItemData(localDeleteItemData.filter(entry => !isTicked(entry))))
}
