import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const jumpSlice = createSlice({
  name: 'Jump',
  initialState,
  reducers: {},
})
