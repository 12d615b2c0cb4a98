import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  metricsData: {} as object,
  fetchingMetricsUserCore: false,
  productTopData: [] as object[],
  fetchingProductTop: false,
  productTopListData: [] as object[],
  fetchingProductTopList: false,
  hasMore: false,
  sortType: 'CLICK_TO_LOW',
  currentPosition: 'CLICK',
  startDate: 0,
  endDate: 0,
}

export const dataProductsSlice = createSlice({ name: 'DataProducts', initialState, reducers: setters(initialState) })
