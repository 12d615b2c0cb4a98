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
import type { Category } from '@/types/product'
import { storeFloor } from '@/utils/answers/floors'
import { pageOf } from '@/utils/answers/page'
import { category, productPage } from '@/utils/answers/product'
import { RequestError } from '@/utils/RequestError'
import { listOf, maybe, recordOf, text } from '@/utils/read'

const categories = recordOf<{ data?: Category[] }>({ data: maybe(listOf(category)) })
const feedRule = recordOf({ title: text })

/** Loads the store's categories and marks the one that is open. */
export const getKelpaStoreCategory = createAppAsyncThunk(
  'KelpaStore/getKelpaStoreCategory',
  async ({ categoryId }: { categoryId?: string } | undefined = {}, { dispatch }) => {
    dispatch(setFetchingKelpaStoreCategoryList(true))
    try {
      const query = { size: 1000, start: 0, status: 'True', hideEmpty: 1 }
      const answer = await _get({ apiUrl: '/kelpa/v2/categories', data: query }, categories)
      if (!answer.data) throw new RequestError('The categories are missing')
      const data = answer.data.map(category =>
        category.id === categoryId ? { ...category, selected: true } : category,
      )
      dispatch(setKelpaStoreCategoryList({ ...answer, data }))
      dispatch(setKelpaStoreCategoryListDone(true))
      dispatch(setKelpaStoreCategoryListError(false))
    } catch (error) {
      requestFailure(error)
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
      const { data: floors } = await _get({ apiUrl: '/kelpa/v1/banner/banners' }, pageOf(storeFloor))
      const data = floors.map((floor, floorIndex) => ({ ...floor, floorType: 'floor' as const, floorIndex }))
      dispatch(setHasFloor(floors.length > 0))
      dispatch(setFloorList({ data }))
      dispatch(setFloorListTotal(floors.length))
    } finally {
      dispatch(setFetchingFloorList(false))
    }
  },
)

export const getWaterfullTitleRule = createAppAsyncThunk(
  'KelpaStore/getWaterfullTitleRule',
  async (_: undefined, { dispatch }) => {
    const request = { apiUrl: '/kelpa/v1/banner/feeds/rule', data: { isRule: false } }
    dispatch(setWaterfullRule(await _get(request, feedRule)))
  },
)

/** Loads the first page of the store's products for the keyword that the store holds. */
export const searchProduct = createAppAsyncThunk(
  'KelpaStore/searchProduct',
  async (_: undefined, { dispatch, getState }) => {
    dispatch(setFetchingProductList(true))
    try {
      const search = {
        pageSize: 16,
        cursor: '',
        page: 1,
        query: getState().kelpaStore.kelpaStoreSearchProductListQuery,
      }
      const products = await _post({ apiUrl: '/kelpa/v2/product-gateway/search', ...search }, productPage)
      dispatch(setProductList(products))
      dispatch(setProductListDone(true))
      dispatch(setProductListError(false))
    } catch (error) {
      if (requestFailure(error).isCanceled) return // the newer search has taken over
      dispatch(setProductListError(true))
    }
    dispatch(setFetchingProductList(false))
  },
)
