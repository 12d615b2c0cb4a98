import { createSlice } from '@reduxjs/toolkit'
import type { Page } from '@/types/common'
import type { BillSummary, Transaction } from '@/types/money'
import { setters } from './setters'

export const withdrawalStates = [
  { value: 'All', label: 'All' },
  { value: 'WithdrawalStateSuccess', label: 'Completed' },
  { value: 'WithdrawalStateProcessing', label: 'Processing' },
  { value: 'WithdrawalStatePending', label: 'Pending' },
  { value: 'WithdrawalStateFailure', label: 'Failed' },
  { value: 'WithdrawalStateClosed', label: 'Closed' },
] as const

export type WithdrawalState = (typeof withdrawalStates)[number]['value']

const initialState = {
  /** Only its `currentBalance` is looked at; what she has earned is in `home.billSummaryData`. */
  billSummaryData: {} as Partial<BillSummary>,
  /** What was paid out, or is to be. */
  paymentHistoryList: {} as Partial<Page<Transaction>>,
  fetchingHistoryList: false,
  fetchingHistoryListLoadMore: false,
  historyListHasMore: false,
  historyListError: false,
  filterStatus: 'All' as WithdrawalState,
  /** Milliseconds; 0 stands for the last 30 days. */
  startUtc: 0,
  endUtc: 0,
}

export const earningsSlice = createSlice({
  name: 'Earnings',
  initialState,
  reducers: setters(initialState),
})

export const {
  setBillSummaryData,
  setFetchingHistoryList,
  setFetchingHistoryListLoadMore,
  setFilterStatus,
  setHistoryListError,
  setHistoryListHasMore,
  setPaymentHistoryList,
} = earningsSlice.actions
