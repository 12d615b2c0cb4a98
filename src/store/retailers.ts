import { createSlice } from '@reduxjs/toolkit'
import type { RetailerFloor } from '@/types/floors'
import type { Product, Retailer, RetailerPage } from '@/types/product'
import { setters } from './setters'

const emptyList = {
  retailersList: {} as Partial<RetailerPage>,
  retailersListDone: false,
  retailersListError: false,
  searchRetailersListQuery: '',
  searchParams: {
    sort: 'DEFAULT',
    weight: false,
    query: '',
    isReturnAllData: true,
    /** The tab in view. */
    method: 'Percentage' as Retailer['method'],
  },
  searchPageParams: { page: 1, count: 15 } as { page: number; count: number; hasMore?: true },
}

const initialState = {
  ...emptyList,
  retailersListHasMore: false,
  searchRetailersFloorQuery: '',
  fetchingRetailersList: false,
  fetchingRetailersListLoadMore: false,
  retailersFloor: [] as RetailerFloor[],
  retailersFloorDone: false,
  retailersFloorError: false,
  fetchingRetailersFloor: false,
  fetchingRetailersLinkSearch: false,
  /** A retailer, or the product whose terms are looked at. Without an `item` nobody knows the retailer of a link. */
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
  setFetchingRetailersLinkSearch,
  setFetchingRetailersList,
  setFetchingRetailersListLoadMore,
  setRetailersFloor,
  setRetailersFloorDone,
  setRetailersFloorError,
  setRetailersList,
  setRetailersListDone,
  setRetailersListError,
  setRetailersListHasMore,
  setSearchPageParams,
  setSearchParams,
  setSearchRetailersFloorQuery,
  setSearchRetailersListQuery,
} = retailersSlice.actions
