import { createSlice } from '@reduxjs/toolkit'

export const debugSlice = createSlice({
  name: 'Debug',
  initialState: { showGuidePopVisible: false },
  reducers: {},
})
