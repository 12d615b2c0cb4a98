import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const filterAttributeSlice = createSlice({
  name: 'filterAttribute',
  initialState,
  reducers: {},
})
