import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { StoreFloor } from '@/types/floors'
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
  kelpaStoreCategoryList: {} as { data?: (Category & { selected?: boolean })[] },
  kelpaStoreCategoryListDone: false,
  kelpaStoreCategoryListError: false,
  fetchingKelpaStoreCategoryList: false,
  floorList: {} as { data?: (StoreFloor & { floorType: 'floor'; floorIndex: number })[] },
  floorListDone: false,
  floorListTotal: 0,
  hasFloor: false,
  fetchingFloorList: false,
  /** Its title heads the products below the floors. */
  waterfullRule: {} as { title?: string },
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
    setFloorList(state, { payload }: PayloadAction<typeof initialState.floorList>) {
      state.floorList = payload
      state.floorListDone = true
    },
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
  setFetchingFloorList,
  setFetchingKelpaStoreCategoryList,
  setFetchingProductList,
  setFloorList,
  setFloorListTotal,
  setHasFloor,
  setKelpaStoreCategoryList,
  setKelpaStoreCategoryListDone,
  setKelpaStoreCategoryListError,
  setKelpaStoreMySavedList,
  setKelpaStoreSearchHistory,
  setKelpaStoreSearchProductListQuery,
  setProductList,
  setProductListDone,
  setProductListError,
  setWaterfullRule,
} = kelpaStoreSlice.actions
