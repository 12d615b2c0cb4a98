import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  /** Between them lie the prices of the list, in whole dollars; a `maxsVal` of 0 means that they aren't known. */
  minsVal: 0,
  maxsVal: 0,
}

export const filterPriceSlice = createSlice({
  name: 'filterPrice',
  initialState,
  reducers: {
    setMaxMinObj: (_, { payload }: PayloadAction<typeof initialState>) => payload,
    resetPriceComponent: () => initialState,
  },
})

export const { resetPriceComponent, setMaxMinObj } = filterPriceSlice.actions
