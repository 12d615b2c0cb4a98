import { _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { tellFailure } from '@/core/messages/tellFailure'
import { setUnsavedEdits } from '@/store/collections'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { accountId, owns } from '@/store/userInfo'
import type { Id } from '@/types/common'
import type { CollectionContent, CollectionEdit, FeedEntry } from '@/types/feed'
import { entryKey } from '@/utils/entryKey'
import { RequestError } from '@/utils/RequestError'
import { randomString } from '@/utils/randomString'
import { recordOf, text } from '@/utils/read'
import { askCollections, getCollectionsList, reloadOpenCollection, tellGone } from './collections'

const COLLECTION = '/kelpa/v2/feeds/collection'

const content = (entry: FeedEntry, isDeleted: boolean): CollectionContent => ({
  type: entry.type,
  sourceId: entryKey(entry),
  isDeleted,
  uniqueCode: isDeleted ? entry.uniqueCode : entry.id,
  feedCreateTime: entry.type === 'Post' ? entry.data.metadata.createdTime : undefined,
})

/** Saves the collection being edited, as it is now. Without a connection it waits on the device. */
export const saveAllCollectionDetail = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { editCollectionsParams, localDeleteItemData, localItemData, unsavedEdits } = getState().collections
  const { id = '', data: entries = [] } = localItemData.data ?? {}
  const { name } = editCollectionsParams
  if (!id && !name) return
  const contents = [
    ...entries.map(entry => content(entry, false)),
    ...localDeleteItemData.map(entry => content(entry, true)),
  ]
  const itemCount = localItemData.page?.total
  const edit = { key: randomString(), owner: accountId(getState().userInfo), id, name, itemCount, contents }
  dispatch(setUnsavedEdits([...unsavedEdits, edit]))
  await dispatch(sendUnsavedCollections())
}

/** The changes of whoever is signed in that the service has not taken yet, oldest first. */
export const unsentCollections = ({ collections, userInfo }: RootState) =>
  collections.unsavedEdits.filter(({ owner }) => owns(userInfo, owner))

const find = (key: string) => (_: AppDispatch, getState: () => RootState) =>
  unsentCollections(getState()).find(edit => edit.key === key)

/** Notes something about an edit, or that it is done. */
const note = (key: string, change?: Partial<CollectionEdit>) => (dispatch: AppDispatch, getState: () => RootState) => {
  const noted = (edit: CollectionEdit) => (change ? { ...edit, ...change } : [])
  const { unsavedEdits } = getState().collections
  dispatch(setUnsavedEdits(unsavedEdits.flatMap(edit => (edit.key === key ? noted(edit) : edit))))
}

const savedCollection = recordOf({ id: text })

/** They say nothing about what was sent: the session has ended, or too many requests came at once. */
const PASSING: (number | undefined)[] = [401, 429]

/** Sends a part of an edit, unless its creator has gone meanwhile. What the service refuses is over, and the rest goes on. */
const post =
  (key: string, part: { apiUrl?: string; id?: Id; name?: string; data?: CollectionContent[] }) =>
  async (dispatch: AppDispatch) => {
    if (!dispatch(find(key))) throw new RequestError('Its creator is no longer signed in')
    try {
      return await _post({ apiUrl: COLLECTION, inTurn: true, ...part }, savedCollection)
    } catch (error) {
      const failure = requestFailure(error)
      if (!failure.isRefusal || PASSING.includes(failure.status) || failure.isGone) throw error
      dispatch(tellFailure(failure))
    }
  }

/** Gives a new collection its id. When the answer was lost the last time, the service may have made it already. */
const create =
  ({ key, name, wasSent }: CollectionEdit) =>
  async (dispatch: AppDispatch) => {
    const made = wasSent && (await askCollections('sent before')).data.find(collection => collection.name === name)
    if (!wasSent) dispatch(note(key, { wasSent: true }))
    const saved = made || (await dispatch(post(key, { name })))
    if (!saved) return
    // its row comes from the list as soon as the edit has an id
    await dispatch(getCollectionsList())
    dispatch(note(key, { id: saved.id }))
    return saved.id
  }

const sendEdit = (edit: CollectionEdit) => async (dispatch: AppDispatch) => {
  const { key, name, contents } = edit
  const id = edit.id || (await dispatch(create(edit)))
  if (!id || id === '0') return
  if (edit.id && name) await dispatch(post(key, { id, name }))
  await dispatch(post(key, { apiUrl: `${COLLECTION}/content`, id, data: contents }))
  dispatch(reloadOpenCollection(id))
}

const sendAll = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  /** What the service has just broken down over waits for the next chance, with all later changes of the same collection. */
  const waiting = new Set<string | undefined>()
  const collectionOf = (edit?: CollectionEdit) => edit?.id || edit?.name
  const next = () => unsentCollections(getState()).find(edit => !waiting.has(collectionOf(edit)))

  for (let edit = next(); edit; edit = next()) {
    try {
      await dispatch(sendEdit(edit))
      await dispatch(getCollectionsList())
      dispatch(note(edit.key))
    } catch (error) {
      const { isCanceled, isCutOff, isGone } = requestFailure(error)
      if (isCanceled || isCutOff) return
      if (isGone) {
        dispatch(note(edit.key))
        dispatch(tellGone)
      } else waiting.add(collectionOf(dispatch(find(edit.key))))
    }
  }
}

let sending: Promise<void> | undefined

/** Sends the changes of collections that wait on the device, one after another. */
export const sendUnsavedCollections = () => (dispatch: AppDispatch) => {
  sending ??= dispatch(sendAll()).finally(() => {
    sending = undefined
  })
  return sending
}
