import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const linkSlice = createSlice({
  name: 'AddLink',
  initialState,
  reducers: {},
})
