import type { UnknownAction } from '@reduxjs/toolkit'
import { loadList, loadMore, type PagedList } from '@/actions/loadList'
import { askProducts, stopSearch } from '@/actions/product/askProducts'
import { joinProductPages } from '@/actions/product/joinProductPages'
import {
  setFetchingForFilterOrSortBy,
  setFetchingKelpaStoreMySavedList,
  setFetchingKelpaStoreMySavedListLoadMore,
  setFetchingProductList,
  setFetchingProductListLoadMore,
  setKelpaStoreMySavedList,
  setKelpaStoreMySavedListDone,
  setKelpaStoreMySavedListError,
  setKelpaStoreMySavedListHasMore,
  setProductList,
  setProductListError,
  setProductListHasMore,
} from '@/store/kelpaStore'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import type { ProductPage } from '@/types/product'

// These searches fill `state.kelpaStore`: what a search in the store finds, and the saved products. Those of the same
// names in actions/product/product.ts fill `state.product`, the store's feed included.

/** Whatever ends a list's load also ends the wait for its new order. */
const busyWith = (setFlag: (isUp: boolean) => UnknownAction) => (isUp: boolean) => (dispatch: AppDispatch) => {
  dispatch(setFlag(isUp))
  if (!isUp) dispatch(setFetchingForFilterOrSortBy(false))
}

const results: PagedList<ProductPage> = {
  name: 'kelpaStore/productList',
  busy: busyWith(setFetchingProductList),
  busyMore: setFetchingProductListLoadMore,
  failed: setProductListError,
  store: page => [setProductListHasMore(!!page.pagination.cursor), setProductList(page)],
  next: ({ kelpaStore }) => kelpaStore.productList.pagination?.cursor,
  join: ({ kelpaStore }, page) => joinProductPages(kelpaStore.productList, page),
}

export const stopSearchingStore = () => stopSearch(results)

const FIRST_PAGE = { cursor: '', page: 1 } as const

/** Searches the store for its keyword, in its category and with its filters. */
export const searchProduct = createAppAsyncThunk('KelpaStore/searchProduct', (_: undefined, { dispatch, getState }) => {
  const { kelpaStoreSearchParams, kelpaStoreSearchProductListQuery: query } = getState().kelpaStore
  const search = { ...kelpaStoreSearchParams, ...FIRST_PAGE, pageSize: 16, query }
  return dispatch(loadList(results, askProducts(results, 'search', search)))
})

export const searchProductLoadMore = createAppAsyncThunk(
  'KelpaStore/searchProductLoadMore',
  (_: undefined, { dispatch }) => dispatch(loadMore(results)),
)

const saved: PagedList<ProductPage> = {
  name: 'kelpaStore/kelpaStoreMySavedList',
  busy: busyWith(setFetchingKelpaStoreMySavedList),
  busyMore: setFetchingKelpaStoreMySavedListLoadMore,
  failed: setKelpaStoreMySavedListError,
  store: page => [
    setKelpaStoreMySavedListHasMore(!!page.pagination.cursor),
    setKelpaStoreMySavedList(page),
    setKelpaStoreMySavedListDone(true),
  ],
  next: ({ kelpaStore }) => kelpaStore.kelpaStoreMySavedList.pagination?.cursor,
  join: ({ kelpaStore }, page) => joinProductPages(kelpaStore.kelpaStoreMySavedList, page),
}

/** Loads the products that the creator has saved. */
export const searchMySaved = createAppAsyncThunk('KelpaStore/searchMySaved', (_: undefined, { dispatch, getState }) => {
  const search = { ...getState().kelpaStore.kelpaStoreMySavedListSearchParams, ...FIRST_PAGE, pageSize: 6 }
  return dispatch(loadList(saved, askProducts(saved, 'collection/search', search)))
})

export const searchMySavedLoadMore = createAppAsyncThunk(
  'KelpaStore/searchMySavedLoadMore',
  (_: undefined, { dispatch }) => dispatch(loadMore(saved)),
)
