import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const audienceSlice = createSlice({
  name: 'Audience',
  initialState,
  reducers: {},
})
