import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const GeneralSlice = createSlice({
  name: 'General',
  initialState,
  reducers: {},
})
