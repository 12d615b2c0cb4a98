import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const filterDiscountSlice = createSlice({
  name: 'filterDiscount',
  initialState,
  reducers: {},
})
