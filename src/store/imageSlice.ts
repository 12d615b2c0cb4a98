import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

export type RememberedFit = 'contain' | 'cover'

export const imageSlice = createSlice({
  name: 'imageSlice',
  initialState: {
    /** How each product picture fits its frame, decided at its first load. */
    imageDictionaries: {} as Record<string, RememberedFit>,
  },
  reducers: {
    setImageDictionaries(state, action: PayloadAction<{ source: string; resizeMode: RememberedFit }>) {
      state.imageDictionaries[action.payload.source] = action.payload.resizeMode
    },
    clearImageDictionaries(state) {
      state.imageDictionaries = {}
    },
  },
})

export const { setImageDictionaries, clearImageDictionaries } = imageSlice.actions
