import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

/** Where a search by picture can begin. */
export const VISUAL_SEARCH_FROM = { HOME: 'HOME', POST: 'POST', PRODUCT: 'PRODUCT' } as const

const initialState = {
  /** The camera explains itself. */
  isShowTips: false,
  /** The creator has closed the scan: the picture search opens no results. */
  isStopJump: false,
  /** Where the last search began; empty when nobody knows. */
  visualSearchFrom: '' as '' | keyof typeof VISUAL_SEARCH_FROM,
}

export const cameraSlice = createSlice({
  name: 'Camera',
  initialState,
  reducers: setters(initialState),
})

export const { setIsShowTips, setIsStopJump, setVisualSearchFrom } = cameraSlice.actions
