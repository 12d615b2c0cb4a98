import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  list: [] as object[],
  topList: [] as object[],
  fetchingPostsList: false,
  hasMore: true,
  sortType: 'CLICK_TO_LOW',
  currentPosition: 'CLICK',
  coreData: { total: {}, growth: {}, daily: [] } as object,
}

export const dataPostsSlice = createSlice({ name: 'DataPosts', initialState, reducers: setters(initialState) })
