import { createSlice } from '@reduxjs/toolkit'
import type { Product } from '@/types/product'
import { setters } from './setters'

const initialState = {
  fetchingConvert: false,
  covertSuccess: false,
  covertFailed: false,
  /** What the last address turned into. */
  covertProductInfo: {} as Partial<Product>,
}

/** The link card of Home. */
export const linkCovertSlice = createSlice({
  name: 'LinkConvert',
  initialState,
  reducers: {
    ...setters(initialState),
    resetLinkCard: () => initialState,
  },
})

export const { resetLinkCard, setCovertFailed, setCovertProductInfo, setCovertSuccess, setFetchingConvert } =
  linkCovertSlice.actions
