import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const filterCategorySlice = createSlice({
  name: 'filterCategory',
  initialState,
  reducers: {},
})
