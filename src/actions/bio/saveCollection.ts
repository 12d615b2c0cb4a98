import { sayNotSaved } from '@/actions/app/notSaved'
import { _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { setUnsavedEdits } from '@/store/collections'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { CollectionContent, CollectionEdit, FeedEntry } from '@/types/feed'
import { entryKey } from '@/utils/entryKey'
import { recordOf, text } from '@/utils/read'
import { getCollectionsList } from './collections'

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
  dispatch(setUnsavedEdits([...unsavedEdits, { id, name, contents }]))
  await dispatch(sendUnsavedCollections())
}

const savedCollection = recordOf({ id: text })

/** What the service refuses is over, and the rest goes on. What never reached it or broke it waits for its next chance. */
const orRefusal =
  (dispatch: AppDispatch) =>
  (error: unknown): undefined => {
    if (!requestFailure(error).isRefusal) throw error
    dispatch(sayNotSaved)
  }

/** Notes something about the edit that is being sent. */
const note = (change: Partial<CollectionEdit>) => (dispatch: AppDispatch, getState: () => RootState) => {
  const [edit, ...others] = getState().collections.unsavedEdits
  if (edit) dispatch(setUnsavedEdits([{ ...edit, ...change }, ...others]))
}

/** Gives a new collection its id. When the answer was lost the last time, the service may have made it already. */
const create =
  ({ name, wasSent }: CollectionEdit) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (wasSent) await dispatch(getCollectionsList())
    else dispatch(note({ wasSent: true }))
    const made = wasSent && getState().collections.collectionsList.find(collection => collection.name === name)
    const saved =
      made || (await _post({ apiUrl: COLLECTION, name, inTurn: true }, savedCollection).catch(orRefusal(dispatch)))
    if (!saved) return
    // its row comes from the list as soon as the edit has an id
    if (!made) await dispatch(getCollectionsList())
    dispatch(note({ id: saved.id }))
    return saved.id
  }

const sendEdit = (edit: CollectionEdit) => async (dispatch: AppDispatch) => {
  const { name, contents } = edit
  const id = edit.id || (await dispatch(create(edit)))
  if (!id || id === '0') return
  if (edit.id && name) await _post({ apiUrl: COLLECTION, id, name, inTurn: true }).catch(orRefusal(dispatch))
  await _post({ apiUrl: `${COLLECTION}/content`, id, data: contents, inTurn: true }).catch(orRefusal(dispatch))
}

/** An edit that the service fails at so often makes way for those behind it. */
const MOST_FAILURES = 5

const noteFailure = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const [edit, ...others] = getState().collections.unsavedEdits
  const failures = (edit?.failures ?? 0) + 1
  dispatch(failures < MOST_FAILURES ? note({ failures }) : setUnsavedEdits(others))
}

const sendAll = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const next = () => getState().collections.unsavedEdits[0]
  try {
    for (let edit = next(); edit; edit = next()) {
      await dispatch(sendEdit(edit))
      await dispatch(getCollectionsList())
      dispatch(setUnsavedEdits(getState().collections.unsavedEdits.slice(1)))
    }
  } catch (error) {
    const { isCanceled, isCutOff } = requestFailure(error)
    if (!isCanceled && !isCutOff) dispatch(noteFailure())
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
