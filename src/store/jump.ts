import { createSlice } from '@reduxjs/toolkit'

/** Links are opened in one go, so nothing about them has to be remembered. */
export const jumpSlice = createSlice({
  name: 'Jump',
  initialState: {},
  reducers: {},
})
