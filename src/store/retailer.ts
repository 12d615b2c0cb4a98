import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const RetailerSlice = createSlice({
  name: 'RetailerSlice',
  initialState,
  reducers: {},
})
