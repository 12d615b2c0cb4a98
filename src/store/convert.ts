import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  fetchingConvert: false,
  /** Asks the open shop page to load again; the page lowers it. */
  refreshConvertWebview: false,
}

const { setRefreshConvertWebview, ...otherSetters } = setters(initialState)

export const convertSlice = createSlice({
  name: 'Convert',
  initialState,
  reducers: { ...otherSetters, refreshConvertWebview: setRefreshConvertWebview },
})

export const { refreshConvertWebview, setFetchingConvert } = convertSlice.actions
