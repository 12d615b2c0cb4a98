import { createSlice } from '@reduxjs/toolkit'
import type { Id, Page } from '@/types/common'
import type { Collection, CollectionPage, FeedEntry } from '@/types/feed'
import { setters } from './setters'

const initialState = {
  collectionsList: [] as Collection[],
  /** The chosen tab's place in the list; -1 shows the whole shop. */
  currentItemIndex: -1,
  changeClickCollection: false,
  /** The entries of the chosen collection. */
  itemCollectionDetailList: {} as Partial<CollectionPage>,
  detailFetching: false,
  detailHasMore: true,

  /** The copy of a collection that is being edited, and what was taken out of it. */
  localItemData: {} as Partial<CollectionPage>,
  localDeleteItemData: [] as FeedEntry[],
  /** The name, once it was changed; without an id while a collection is created. */
  editCollectionsParams: {} as { id?: Id; name?: string },
  createIsAccordWithLimit: false,
  /** The collection that the last save made. */
  createId: '',

  /** The shop, to pick entries from. */
  postList: {} as Partial<Page<FeedEntry>>,
  setAddPageSaveStatus: false,
}

export const CollectionsSlice = createSlice({
  name: 'Collections',
  initialState,
  reducers: setters(initialState),
})

export const {
  setChangeClickCollection,
  setCollectionsList,
  setCreateId,
  setCreateIsAccordWithLimit,
  setCurrentItemIndex,
  setDetailFetching,
  setDetailHasMore,
  setEditCollectionsParams,
  setItemCollectionDetailList,
  setLocalDeleteItemData,
  setLocalItemData,
  setPostList,
  setSetAddPageSaveStatus,
} = CollectionsSlice.actions
