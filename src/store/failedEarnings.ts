import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const failedEarningsSlice = createSlice({
  name: 'FailedEarnings',
  initialState,
  reducers: {},
})
