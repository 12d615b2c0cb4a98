import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const linkCovertSlice = createSlice({
  name: 'LinkConvert',
  initialState,
  reducers: {},
})
