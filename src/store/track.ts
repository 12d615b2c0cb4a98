import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const trackSlice = createSlice({
  name: 'Track',
  initialState,
  reducers: {},
})
