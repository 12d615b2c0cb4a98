import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const pendingEarningsSlice = createSlice({
  name: 'PendingEarnings',
  initialState,
  reducers: {},
})
