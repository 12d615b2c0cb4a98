import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const billingDetailsSlice = createSlice({
  name: 'BillingDetails',
  initialState,
  reducers: {},
})
