import { createSlice } from '@reduxjs/toolkit'
import type { JournalEntry } from '@/types/referral'
import { setters } from './setters'

const emptyList = {
  rewardList: [] as JournalEntry[],
  /** A page has come since the list was emptied. */
  rewardListDone: false,
  rewardListError: false,
  rewardListHasMore: false,
  /** The page to ask for next. */
  searchPageParams: { page: 1, count: 15 } as { page: number; count: number; hasMore?: true },
}

const initialState = {
  ...emptyList,
  fetchingRewardListLoadMore: false,
}

export const rewardSlice = createSlice({
  name: 'Reward',
  initialState,
  reducers: {
    ...setters(initialState),
    resetRewardList: state => ({ ...state, ...emptyList }),
  },
})

export const {
  resetRewardList,
  setFetchingRewardListLoadMore,
  setRewardList,
  setRewardListDone,
  setRewardListError,
  setRewardListHasMore,
  setSearchPageParams,
} = rewardSlice.actions
