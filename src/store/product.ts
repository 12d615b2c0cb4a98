import { createSlice } from '@reduxjs/toolkit'
import type { Product, ProductPage, ProductSearch } from '@/types/product'
import { setters } from './setters'

const initialSearch = {
  productList: {} as Partial<ProductPage>,
  productListDone: false,
  productListError: false,
  productListCheckedCount: 0,
  productListEmptyForAddAll: false,
  searchProductListQuery: '',
  fetchingProductList: false,
  fetchingProductListLoadMore: false,
  searchParams: {
    attributes: [],
    brands: [],
    categoryIds: [],
    discount: [],
    price: { min: 0, max: 0 },
    retailers: [],
    sort: 'SortTypeDefault',
  } as Partial<ProductSearch>,
  searchPageParams: { pageSize: 16, cursor: '', page: 1 } as Partial<ProductSearch>,
}

const initialState = {
  ...initialSearch,
  searchHistory: [] as { query: string; queryId: string }[],
  currentEditProduct: {} as { data?: Product },
  currentEditProductNext: {} as { data?: Product },
}

export const productSlice = createSlice({
  name: 'Product',
  initialState,
  reducers: {
    ...setters(initialState),
    resetSearchResult: state => ({ ...state, ...initialSearch }),
  },
})

export const { resetSearchResult, setSearchHistory, setSearchParams, setSearchProductListQuery } = productSlice.actions
