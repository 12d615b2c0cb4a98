import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const confirmedEarningsSlice = createSlice({
  name: 'ConfirmedEarnings',
  initialState,
  reducers: {},
})
