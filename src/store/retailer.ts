import { createSlice } from '@reduxjs/toolkit'
import type { Retailer } from '@/types/product'
import { setters } from './setters'

const initialState = {
  /** Those to filter by. */
  RetailerList: [] as Retailer[],
  fetchingRetailerList: false,
  RetailerListError: false,
}

export const RetailerSlice = createSlice({
  name: 'RetailerSlice',
  initialState,
  reducers: setters(initialState),
})

export const { setFetchingRetailerList, setRetailerList, setRetailerListError } = RetailerSlice.actions
