import { createSlice } from '@reduxjs/toolkit'
import type { CreatorCenterItem } from '@/types/home'
import type { MetricsAnswer } from '@/types/metrics'
import type { BillSummary } from '@/types/money'
import { setters } from './setters'

const initialState = {
  creatorCenterData: [] as CreatorCenterItem[],
  recent7DaysMetricsData: {} as Partial<MetricsAnswer>,
  billSummaryData: {} as Partial<BillSummary>,
  newBillSummaryData: {} as Partial<BillSummary>,
  searchFocus: false,
}

export const homeSlice = createSlice({
  name: 'HomeSlice',
  initialState,
  reducers: setters(initialState),
})

export const {
  setBillSummaryData,
  setCreatorCenterData,
  setNewBillSummaryData,
  setRecent7DaysMetricsData,
  setSearchFocus,
} = homeSlice.actions
