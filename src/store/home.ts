import { createSlice } from '@reduxjs/toolkit'
import type { CreatorCenterItem } from '@/types/home'
import type { MetricsAnswer } from '@/types/metrics'
import type { BillSummary } from '@/types/money'
import { setters } from './setters'

const initialState = {
  /** The last 30 days, whatever the name says. */
  recent7DaysMetricsData: {} as Partial<MetricsAnswer>,
  /** One flag for all of Home's loads: the first that ends lowers it. */
  fetchHomeDataFetching: false,
  /** Whatever shows her earnings adds them up from here, by `earningsFigures`. */
  billSummaryData: {} as Partial<BillSummary>,
  /** Of the last day alone. */
  newBillSummaryData: {} as Partial<BillSummary>,
  creatorCenterData: [] as CreatorCenterItem[],
  creatorCenterError: false,
  /** The next search screen opens ready for typing. */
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
  setCreatorCenterError,
  setFetchHomeDataFetching,
  setNewBillSummaryData,
  setRecent7DaysMetricsData,
  setSearchFocus,
} = homeSlice.actions
