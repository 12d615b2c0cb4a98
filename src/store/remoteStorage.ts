import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export const remoteStorageSlice = createSlice({
  name: 'remoteStorage',
  initialState: { showDezNewPostsWithin7days: false },
  reducers: {
    setDezNewPostsWithin7days(state, action: PayloadAction<boolean>) {
      state.showDezNewPostsWithin7days = action.payload
    },
  },
})

export const { setDezNewPostsWithin7days } = remoteStorageSlice.actions
