import { _post } from '@/core/client/client'
import { noAnswer } from '@/core/client/requestFailure'
import { setCreateId, setLocalItemData } from '@/store/collections'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { recordOf, text } from '@/utils/read'
import { getCollectionDetail, getCollectionsList } from './collections'

/** What the service knows an entry of a collection by: its product, or its post. */
const sourceId = (entry: FeedEntry) => (entry.type === 'Product' ? entry.data.sku.skuProductId : entry.data.id)

const contentEntry = (entry: FeedEntry) => ({
  type: entry.type,
  sourceId: sourceId(entry),
  isDeleted: entry.isDeleted ?? false,
  uniqueCode: entry.deleteFrom ? entry.uniqueCode : entry.id,
  feedCreateTime: entry.type === 'Post' ? entry.data.metadata.createdTime : undefined,
})

/** Brings a collection's entries to the service and loads them again as it has them. */
export const addPostToCollection = createAppAsyncThunk(
  'Collections/addPostToCollection',
  async ({ id, selectedArr }: { id?: Id; selectedArr: ReturnType<typeof contentEntry>[] }, { dispatch }) => {
    if (!id || id === '0') return
    await _post({ apiUrl: '/kelpa/v2/feeds/collection/content', id, data: selectedArr })
    void dispatch(getCollectionDetail({ id }))
    void dispatch(getCollectionsList())
  },
)

const savedCollection = recordOf({ id: text })

/** Saves the collection that is being edited: its name, then its entries, unless these have no collection yet. */
export const saveAllCollectionDetail = createAppAsyncThunk(
  'Collections/saveAllCollectionDetail',
  async ({ type }: { type?: 'create' | 'edit' } | undefined = {}, { dispatch, getState }) => {
    const isNew = type === 'create'
    const { id, name } = getState().collections.editCollectionsParams
    if (name) {
      const collection = { name, ...(!isNew && { id }) }
      const saved = await _post({ apiUrl: '/kelpa/v2/feeds/collection', ...collection }, savedCollection).catch(
        noAnswer,
      )
      if (saved) {
        void dispatch(getCollectionsList())
        dispatch(setCreateId(saved.id))
      }
    }
    const { createId, localDeleteItemData, localItemData } = getState().collections
    const entries = [...(localItemData.data?.data ?? []), ...localDeleteItemData]
    const target = isNew ? createId : localItemData.data?.id
    await dispatch(addPostToCollection({ id: target, selectedArr: entries.map(contentEntry) }))
  },
)

/** Takes the ticked entries into the collection that is being edited; the service hears of them at its save. */
export const addPageSaveClick = createAppAsyncThunk(
  'Collections/addPageSaveClick',
  (_: undefined, { dispatch, getState }) => {
    const { localItemData, postList } = getState().collections
    const entries = [...(localItemData.data?.data ?? [])]
    const held = new Set(entries.map(sourceId))
    for (const entry of postList.data ?? []) {
      if (!entry.checked || held.has(sourceId(entry))) continue
      held.add(sourceId(entry))
      entries.push(entry)
    }
    const added = entries.length - (localItemData.data?.data?.length ?? 0)
    dispatch(
      setLocalItemData({
        data: { id: '', ...localItemData.data, data: entries },
        page: { ...localItemData.page, total: (localItemData.page?.total ?? 0) + added },
      }),
    )
  },
)
