import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Page } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import { setters } from './setters'

const initialState = {
  /** The page's shop: the first page, followed by every one loaded since. */
  postList: {} as Partial<Page<FeedEntry>>,
  postListDone: false,
  postListHasMore: true,
  fetchingPostList: false,
  fetchingPostListLoadMore: false,
  sharePostList: {} as Partial<Page<FeedEntry>>,
  /** The published entries that the preview lists. */
  publishedArray: [] as FeedEntry[],
  /** Asks the editor to open its Shop sheet. */
  showPostSheet: false,
  IGPostItemCheckedCount: 0,
  IGAutoSaveOriginStatus: '' as '' | { value: string; metadata?: { updatedTime: string } },
  IGAutoSaveCurrentStatus: '' as '' | 'true' | 'false',
}

export const postSlice = createSlice({
  name: 'Post',
  initialState,
  reducers: {
    ...setters(initialState),
    setPostList(state, action: PayloadAction<Partial<Page<FeedEntry>>>) {
      state.postList = action.payload
      state.postListDone = true
    },
    clearPostList(state) {
      state.postList = {}
      state.postListDone = false
      state.fetchingPostList = false
      state.fetchingPostListLoadMore = false
    },
  },
})

export const { clearPostList, setFetchingPostList, setPostList, setPostListHasMore, setShowPostSheet } =
  postSlice.actions
