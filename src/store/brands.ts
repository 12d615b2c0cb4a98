import { createSlice } from '@reduxjs/toolkit'
import type { Brand } from '@/types/product'
import { setters } from './setters'

const initialState = {
  /** Those to filter by. */
  BrandsList: [] as Brand[],
  fetchingBrandsList: false,
  BrandsListError: false,
}

export const brandsSlice = createSlice({
  name: 'brandsSlice',
  initialState,
  reducers: setters(initialState),
})

export const { setBrandsList, setBrandsListError, setFetchingBrandsList } = brandsSlice.actions
