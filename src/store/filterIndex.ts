import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const filterIndexSlice = createSlice({
  name: 'indexFilter',
  initialState,
  reducers: {},
})
