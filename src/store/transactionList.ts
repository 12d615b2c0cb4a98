import { createSlice } from '@reduxjs/toolkit'
import type { SourceType, Transaction } from '@/types/money'
import { setters } from './setters'

export type EarningSort = 'DATE_TO_LOW' | 'AMOUNT_TO_LOW' | 'AMOUNT_TO_HIGH'

/** A list of transactions: the orders of one state, or all that was settled. */
export const transactionList = {
  transactions: [] as Transaction[],
  /** What they were asked for by. */
  choices: '',
  fetching: false,
  error: false,
  hasMore: true,
  sortType: 'DATE_TO_LOW' as EarningSort,
  sourceType: 'All' as SourceType | 'All',
  /** Milliseconds; 0 until a range is chosen. */
  startUtc: 0,
  endUtc: 0,
}

export const transactionListSlice = (name: string) =>
  createSlice({
    name,
    initialState: transactionList,
    reducers: { ...setters(transactionList), reset: () => transactionList },
  })
