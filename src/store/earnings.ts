import { createSlice } from '@reduxjs/toolkit'
import type { BillSummary } from '@/types/money'
import { setters } from './setters'

const initialState = {
  billSummaryData: {} as Partial<BillSummary>,
}

export const earningsSlice = createSlice({
  name: 'Earnings',
  initialState,
  reducers: setters(initialState),
})

export const { setBillSummaryData } = earningsSlice.actions
