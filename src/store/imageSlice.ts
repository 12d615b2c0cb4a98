import { createSlice } from '@reduxjs/toolkit'

export const imageSlice = createSlice({
  name: 'remoteStorage',
  initialState: { imageDictionaries: {} as Record<string, string> },
  reducers: {
    clearImageDictionaries(state) {
      state.imageDictionaries = {}
    },
  },
})

export const { clearImageDictionaries } = imageSlice.actions
