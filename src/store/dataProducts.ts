import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const dataProductsSlice = createSlice({
  name: 'DataProducts',
  initialState,
  reducers: {},
})
