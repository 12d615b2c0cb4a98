import { createSlice } from '@reduxjs/toolkit'
import type { FeedEntry } from '@/types/feed'
import { setters } from './setters'

const initialState = {
  postList: [] as FeedEntry[],
  postListDone: false,
  fetchingPostList: false,
  fetchingPostListLoadMore: false,
  sharePostList: {} as { data?: FeedEntry[] },
  IGPostItemCheckedCount: 0,
  IGAutoSaveOriginStatus: '' as '' | { value: string; metadata?: { updatedTime: string } },
  IGAutoSaveCurrentStatus: '' as '' | 'true' | 'false',
}

export const postSlice = createSlice({
  name: 'Post',
  initialState,
  reducers: {
    ...setters(initialState),
    clearPostList(state) {
      state.postList = []
      state.postListDone = false
      state.fetchingPostList = false
      state.fetchingPostListLoadMore = false
    },
  },
})

export const { clearPostList } = postSlice.actions
