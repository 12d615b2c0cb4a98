import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  loadingVisible: false,
}

export const loadingSlice = createSlice({
  name: 'Loading',
  initialState,
  reducers: setters(initialState),
})

export const { setLoadingVisible } = loadingSlice.actions
