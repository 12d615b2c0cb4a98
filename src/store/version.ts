import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const versionSlice = createSlice({
  name: 'VersionSlice',
  initialState,
  reducers: {},
})
