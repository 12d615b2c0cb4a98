import { createSlice } from '@reduxjs/toolkit'
import type { Category, Product, ProductPage } from '@/types/product'
import { setters } from './setters'

const initialTabs = {
  productTabList: {} as Record<string, Product[]>,
  productTabListDone: {} as Record<string, boolean>,
  productTabListError: {} as Record<string, boolean>,
  productTabListHasMore: {} as Record<string, boolean>,
  searchTabPageParams: {} as Record<string, { page: number; count: number }>,
  fetchingTabProductList: {} as Record<string, boolean>,
  secondeTabs: [] as { id: string; title: string }[],
  fetchingProductTabListLoadMore: false,
  canCheckTab: false,
}

const initialSearch = {
  productList: {} as Partial<ProductPage>,
  productListDone: false,
  productListError: false,
  kelpaStoreSearchProductListQuery: '',
  fetchingProductList: false,
  fetchingProductListLoadMore: false,
}

const initialState = {
  ...initialTabs,
  ...initialSearch,
  kelpaStoreCategory: [] as (Category & { selected?: boolean })[],
  kelpaStoreCategoryDone: false,
  kelpaStoreCategoryError: false,
  fetchingKelpaStoreCategory: false,
  kelpaStoreSearchHistory: [] as { query: string; queryId: string }[],
  kelpaStoreMySavedList: {} as Partial<ProductPage>,
  fetchingRecommendProductList: false,
  recommendMap: {} as Record<string, unknown>,
}

export const kelpaStoreSlice = createSlice({
  name: 'KelpaStore',
  initialState,
  reducers: {
    ...setters(initialState),
    resetProductTabListResult: state => ({ ...state, ...initialTabs }),
    resetSearchResultWithSearchParams: state => ({ ...state, ...initialSearch }),
    resetRecommendProductList(state) {
      state.fetchingRecommendProductList = false
      state.recommendMap = {}
    },
  },
})

export const {
  resetProductTabListResult,
  resetRecommendProductList,
  resetSearchResultWithSearchParams,
  setFetchingKelpaStoreCategory,
  setKelpaStoreCategory,
  setKelpaStoreCategoryDone,
  setKelpaStoreCategoryError,
  setKelpaStoreMySavedList,
  setKelpaStoreSearchHistory,
  setKelpaStoreSearchProductListQuery,
} = kelpaStoreSlice.actions
