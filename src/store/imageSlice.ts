import { createSlice, type PayloadAction, prepareAutoBatched } from '@reduxjs/toolkit'

export type RememberedFit = 'contain' | 'cover'

export const imageSlice = createSlice({
  name: 'imageSlice',
  initialState: {
    /** How each product picture fits its frame, decided at its first load. */
    imageDictionaries: {} as Record<string, RememberedFit>,
  },
  reducers: {
    setImageDictionaries: {
      reducer(state, action: PayloadAction<{ source: string; resizeMode: RememberedFit }>) {
        state.imageDictionaries[action.payload.source] = action.payload.resizeMode
      },
      // A list's pictures come in dozens: the app hears of them once for each frame.
      prepare: prepareAutoBatched<{ source: string; resizeMode: RememberedFit }>(),
    },
    clearImageDictionaries(state) {
      state.imageDictionaries = {}
    },
  },
})

export const { setImageDictionaries, clearImageDictionaries } = imageSlice.actions
