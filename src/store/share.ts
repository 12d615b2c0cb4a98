import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const shareSlice = createSlice({
  name: 'Share',
  initialState,
  reducers: {},
})
