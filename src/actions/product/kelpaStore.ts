import { _get, _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import {
  setFetchingFloorList,
  setFetchingKelpaStoreCategoryList,
  setFetchingProductList,
  setFloorList,
  setFloorListTotal,
  setHasFloor,
  setKelpaStoreCategoryList,
  setKelpaStoreCategoryListDone,
  setKelpaStoreCategoryListError,
  setProductList,
  setProductListDone,
  setProductListError,
  setWaterfullRule,
} from '@/store/kelpaStore'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { StoreFloor } from '@/types/floors'
import type { Category, ProductPage } from '@/types/product'

/** Loads the store's categories and marks the one that is open. */
export const getKelpaStoreCategory = createAppAsyncThunk(
  'KelpaStore/getKelpaStoreCategory',
  async ({ categoryId }: { categoryId?: string } | undefined = {}, { dispatch }) => {
    dispatch(setFetchingKelpaStoreCategoryList(true))
    try {
      const answer = await _get<{ data: Category[] }>({
        apiUrl: '/kelpa/v2/categories',
        data: { size: 1000, start: 0, status: 'True', hideEmpty: 1 },
      })
      const data = answer.data.data.data.map(category =>
        category.id === categoryId ? { ...category, selected: true } : category,
      )
      dispatch(setKelpaStoreCategoryList({ ...answer.data.data, data }))
      dispatch(setKelpaStoreCategoryListDone(true))
      dispatch(setKelpaStoreCategoryListError(false))
    } catch {
      dispatch(setKelpaStoreCategoryListError(true))
    } finally {
      dispatch(setFetchingKelpaStoreCategoryList(false))
    }
  },
)

export const getFloorDataList = createAppAsyncThunk(
  'KelpaStore/getFloorDataList',
  async (_: undefined, { dispatch }) => {
    dispatch(setFetchingFloorList(true))
    try {
      const answer = await _get<{ data?: StoreFloor[] }>({ apiUrl: '/kelpa/v1/banner/banners' })
      const floors = answer.data.data.data ?? []
      const data = floors.map((floor, floorIndex) => ({ ...floor, floorType: 'floor' as const, floorIndex }))
      dispatch(setHasFloor(floors.length > 0))
      dispatch(setFloorList({ data }))
      dispatch(setFloorListTotal(floors.length))
    } catch {
      // the floors loaded last stay on screen
    } finally {
      dispatch(setFetchingFloorList(false))
    }
  },
)

export const getWaterfullTitleRule = createAppAsyncThunk(
  'KelpaStore/getWaterfullTitleRule',
  async (_: undefined, { dispatch }) => {
    try {
      const answer = await _get<{ title?: string }>({ apiUrl: '/kelpa/v1/banner/feeds/rule', data: { isRule: false } })
      dispatch(setWaterfullRule(answer.data.data))
    } catch {
      // the title of last time still fits
    }
  },
)

/** Loads the first page of the store's products for the keyword that the store holds. */
export const searchProduct = createAppAsyncThunk(
  'KelpaStore/searchProduct',
  async (_: undefined, { dispatch, getState }) => {
    dispatch(setFetchingProductList(true))
    try {
      const answer = await _post<ProductPage>({
        apiUrl: '/kelpa/v2/product-gateway/search',
        pageSize: 16,
        cursor: '',
        page: 1,
        query: getState().kelpaStore.kelpaStoreSearchProductListQuery,
      })
      dispatch(setProductList(answer.data.data))
      dispatch(setProductListDone(true))
      dispatch(setProductListError(false))
    } catch (error) {
      if (requestFailure(error).isCanceled) return // the newer search has taken over
      dispatch(setProductListError(true))
    }
    dispatch(setFetchingProductList(false))
  },
)
