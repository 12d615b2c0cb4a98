import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const registerDataSlice = createSlice({
  name: 'registerData',
  initialState,
  reducers: {},
})
