import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  fetchingConvert: false,
}

export const convertSlice = createSlice({
  name: 'Convert',
  initialState,
  reducers: setters(initialState),
})

export const { setFetchingConvert } = convertSlice.actions
