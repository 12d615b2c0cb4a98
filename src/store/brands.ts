import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const brandsSlice = createSlice({
  name: 'brandsSlice',
  initialState,
  reducers: {},
})
