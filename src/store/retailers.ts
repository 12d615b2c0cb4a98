import { createSlice } from '@reduxjs/toolkit'
import type { Page } from '@/types/common'
import type { RetailerFloor } from '@/types/floors'
import type { Product, Retailer } from '@/types/product'
import { setters } from './setters'

const emptyList = {
  retailersList: {} as Partial<Page<Retailer>>,
  retailersListDone: false,
  retailersListError: false,
  searchRetailersListQuery: '',
  searchParams: { sort: 'DEFAULT', weight: false, query: '', isReturnAllData: true, method: 'Percentage' },
  searchPageParams: { page: 1, count: 15 } as { page: number; count: number; hasMore?: true },
}

const initialState = {
  ...emptyList,
  retailersListHasMore: false,
  searchRetailersFloorQuery: '',
  fetchingRetailersList: false,
  fetchingRetailersListLoadMore: false,
  retailersSortByVisible: false,
  retailersFloor: [] as RetailerFloor[],
  retailersFloorDone: false,
  retailersFloorError: false,
  fetchingRetailersFloor: false,
  /** A retailer, or the product whose terms are looked at. */
  currentSelectRetailer: {} as { item?: Partial<Retailer & Product>; index?: number },
}

export const retailersSlice = createSlice({
  name: 'Retailers',
  initialState,
  reducers: {
    ...setters(initialState),
    resetRetailersList: state => ({ ...state, ...emptyList }),
    reSetRetailersFloor(state) {
      state.retailersFloor = []
      state.retailersFloorDone = false
      state.retailersFloorError = false
    },
  },
})

export const {
  reSetRetailersFloor,
  resetRetailersList,
  setCurrentSelectRetailer,
  setFetchingRetailersFloor,
  setFetchingRetailersList,
  setFetchingRetailersListLoadMore,
  setRetailersFloor,
  setRetailersFloorDone,
  setRetailersFloorError,
  setRetailersList,
  setRetailersListDone,
  setRetailersListError,
  setRetailersListHasMore,
  setRetailersSortByVisible,
  setSearchPageParams,
  setSearchParams,
  setSearchRetailersFloorQuery,
  setSearchRetailersListQuery,
} = retailersSlice.actions
