import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const taxPop = createSlice({
  name: 'TaxPop',
  initialState,
  reducers: {},
})
