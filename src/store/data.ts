import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const dataSlice = createSlice({
  name: 'dataSlice',
  initialState,
  reducers: {},
})
