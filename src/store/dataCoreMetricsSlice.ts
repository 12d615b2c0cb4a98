import { createSlice } from '@reduxjs/toolkit'

const initialState = {}

export const dataCoreMetricsSlice = createSlice({
  name: 'DataCoreMetrics',
  initialState,
  reducers: {},
})
