import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const socialsDataSlice = createSlice({
  name: 'AddSocials',
  initialState,
  reducers: {},
})
