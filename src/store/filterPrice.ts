import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const filterPriceSlice = createSlice({
  name: 'filterPrice',
  initialState,
  reducers: {},
})
