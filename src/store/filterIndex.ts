import { createSlice } from '@reduxjs/toolkit'
import type { ProductSearchParams } from '@/types/product'
import { setters } from './setters'

const initialState = {
  /** What is chosen in the filters; its prices are whole dollars. */
  searchIndexParams: {
    attributes: [],
    categoryIds: [],
    discount: [],
    price: { min: 0, max: 0 },
    retailers: [],
    brands: [],
  } as Pick<ProductSearchParams, 'attributes' | 'categoryIds' | 'discount' | 'price' | 'retailers' | 'brands'>,
}

export const filterIndexSlice = createSlice({
  name: 'indexFilter',
  initialState,
  reducers: {
    ...setters(initialState),
    resetFilterAllData(state) {
      state.searchIndexParams = initialState.searchIndexParams
    },
  },
})

export const { resetFilterAllData, setSearchIndexParams } = filterIndexSlice.actions
