import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const dataDetailSlice = createSlice({
  name: 'DataDetailSlice',
  initialState,
  reducers: {},
})
