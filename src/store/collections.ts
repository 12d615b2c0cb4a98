import { createSlice } from '@reduxjs/toolkit'
import type { Collection, CollectionPage } from '@/types/feed'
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
  createIsAccordWithLimit: false,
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
  setCreateIsAccordWithLimit,
  setCurrentItemIndex,
  setDetailFetching,
  setDetailHasMore,
  setItemCollectionDetailList,
  setSetAddPageSaveStatus,
} = CollectionsSlice.actions
