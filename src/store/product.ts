import { createSlice } from '@reduxjs/toolkit'
import type { Product, ProductPage, ProductSearchParams } from '@/types/product'
import { setters } from './setters'

export const INITIAL_SEARCH_PARAMS: ProductSearchParams = {
  attributes: [],
  brands: [],
  categoryIds: [],
  discount: [],
  filtration: 'Filtration',
  postId: 0,
  price: { min: 0, max: 0 },
  retailers: [],
  sort: 'SortTypeDefault',
}

const initialSearch = {
  productList: {} as Partial<ProductPage>,
  productListDone: false,
  productListError: false,
  productListCheckedCount: 0,
  productListEmptyForAddAll: false,
  searchProductListQuery: '',
  fetchingProductList: false,
  fetchingProductListLoadMore: false,
  searchParams: INITIAL_SEARCH_PARAMS,
  searchPageParams: { pageSize: 16, cursor: '', page: 1 },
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

export const {
  resetSearchResult,
  setFetchingProductList,
  setProductList,
  setProductListDone,
  setProductListError,
  setCurrentEditProductNext,
  setSearchHistory,
  setSearchParams,
  setSearchProductListQuery,
} = productSlice.actions
