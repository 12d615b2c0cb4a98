import { createSlice } from '@reduxjs/toolkit'
import type { RetailerFloor } from '@/types/floors'
import type { Retailer } from '@/types/product'
import { setters } from './setters'

const initialState = {
  retailersList: {} as { data?: Retailer[]; pagination?: { total: number } },
  searchRetailersListQuery: '',
  searchRetailersFloorQuery: '',
  searchParams: { sort: 'DEFAULT' },
  fetchingRetailersList: false,
  retailersSortByVisible: false,
  retailersFloor: [] as RetailerFloor[],
  retailersFloorDone: false,
  retailersFloorError: false,
  fetchingRetailersFloor: false,
  currentSelectRetailer: {} as { item?: Partial<Retailer>; index?: number },
}

export const retailersSlice = createSlice({
  name: 'Retailers',
  initialState,
  reducers: {
    ...setters(initialState),
    reSetRetailersFloor(state) {
      state.retailersFloor = []
      state.retailersFloorDone = false
      state.retailersFloorError = false
    },
  },
})

export const {
  reSetRetailersFloor,
  setFetchingRetailersFloor,
  setFetchingRetailersList,
  setRetailersFloor,
  setRetailersFloorDone,
  setRetailersFloorError,
  setRetailersSortByVisible,
  setSearchRetailersFloorQuery,
  setSearchRetailersListQuery,
} = retailersSlice.actions
