import { createSlice } from '@reduxjs/toolkit'

const initialState = {
  rewardList: [] as unknown[],
  rewardListDone: false,
  rewardListError: false,
  rewardListHasMore: false,
}

export const rewardSlice = createSlice({
  name: 'Reward',
  initialState,
  reducers: {
    resetRewardList: () => initialState,
  },
})

export const { resetRewardList } = rewardSlice.actions
