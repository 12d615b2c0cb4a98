import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  /** Between them lie the prices of the list, in whole dollars; a `maxsVal` of 0 means that they aren't known. */
  minsVal: 0,
  maxsVal: 0,
  /** What the list told of its prices before it was filtered, in cents. */
  wholeRange: { min: 0, max: 0 },
}

export const filterPriceSlice = createSlice({
  name: 'filterPrice',
  initialState,
  reducers: {
    ...setters(initialState),
    setMaxMinObj: (state, { payload }: PayloadAction<{ minsVal: number; maxsVal: number }>) => ({
      ...state,
      ...payload,
    }),
    resetPriceComponent: () => initialState,
  },
})

export const { resetPriceComponent, setMaxMinObj, setWholeRange } = filterPriceSlice.actions
