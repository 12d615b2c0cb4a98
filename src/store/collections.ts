import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Page } from '@/types/common'
import type { Collection, CollectionEdit, CollectionPage, FeedEntry } from '@/types/feed'
import { setters } from './setters'

const initialState = {
  /** As the service has them. */
  collectionsList: [] as Collection[],
  collectionsListFailed: false,
  /** What it has not taken yet, oldest first. It waits on the device, whoever signs in meanwhile. */
  unsavedEdits: [] as CollectionEdit[],

  /** The chosen tab's place in the list; -1 shows the whole shop. */
  currentItemIndex: -1,
  changeClickCollection: false,
  /** The entries of the chosen collection. */
  itemCollectionDetailList: {} as Partial<CollectionPage>,
  detailFetching: false,
  detailFetchingLoadMore: false,
  detailFailed: false,
  detailHasMore: true,

  /** The copy of a collection that is being edited; without an id while it is created. */
  localItemData: {} as Partial<CollectionPage>,
  fetchingLocalItemData: false,
  fetchingLocalItemDataLoadMore: false,
  /** What was taken out of it. */
  localDeleteItemData: [] as FeedEntry[],
  /** The last good name that was typed. */
  editCollectionsParams: {} as { name?: string },
  createIsAccordWithLimit: false,

  /** The shop, to pick entries from. */
  postList: {} as Partial<Page<FeedEntry>>,
  postListHasMore: true,
  fetchingPostList: false,
  fetchingPostListLoadMore: false,
  /** The screen that shows it is still waiting for its beginning. */
  isPostListCovered: false,
}

export const CollectionsSlice = createSlice({
  name: 'Collections',
  initialState,
  reducers: {
    ...setters(initialState),
    /** The chosen tab stays the same one wherever it stands now; in place of one that has gone comes the whole shop. */
    setCollectionsList(state, { payload }: PayloadAction<Collection[]>) {
      const chosen = state.collectionsList[state.currentItemIndex]
      state.currentItemIndex = payload.findIndex(({ id }) => id === chosen?.id)
      if (chosen && state.currentItemIndex === -1) state.changeClickCollection = false
      state.collectionsList = payload
    },
    /** Nothing of the last edit goes into this one. */
    startCollectionEdit(state, { payload: { id = '', itemCount = 0 } }: PayloadAction<Partial<Collection>>) {
      state.localItemData = { data: { id, data: [] }, page: { total: itemCount } }
      state.localDeleteItemData = []
      state.editCollectionsParams = {}
      state.createIsAccordWithLimit = id !== ''
    },
    /** Its changes are saved or given up, though the screen shows them until it has slid away. */
    endCollectionEdit(state) {
      for (const entry of state.localItemData.data?.data ?? []) entry.checked = false
      state.localDeleteItemData = []
      state.editCollectionsParams = {}
    },
  },
})

export const {
  endCollectionEdit,
  setChangeClickCollection,
  setCollectionsList,
  setCollectionsListFailed,
  setCreateIsAccordWithLimit,
  setCurrentItemIndex,
  setDetailFailed,
  setDetailFetching,
  setDetailFetchingLoadMore,
  setDetailHasMore,
  setEditCollectionsParams,
  setFetchingLocalItemData,
  setFetchingLocalItemDataLoadMore,
  setFetchingPostList,
  setFetchingPostListLoadMore,
  setIsPostListCovered,
  setItemCollectionDetailList,
  setLocalDeleteItemData,
  setLocalItemData,
  setPostList,
  setPostListHasMore,
  setUnsavedEdits,
  startCollectionEdit,
} = CollectionsSlice.actions
