import type { UnknownAction } from '@reduxjs/toolkit'
import { searchMySaved, searchProduct } from '@/actions/store/search'
import {
  setKelpaStoreMySavedListSearchParams,
  setFetchingForFilterOrSortBy as setStoreBusy,
  setSearchParams as setStoreSearchParams,
} from '@/store/kelpaStore'
import { resetProductListWithSearchResult, setFetchingForFilterOrSortBy, setSearchParams } from '@/store/product'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { FilteredList } from '@/types/filters'
import type { ProductSearchParams, ProductSort } from '@/types/product'
import { searchAgain } from './product'

interface Search {
  params: (state: RootState) => ProductSearchParams
  setParams: (params: ProductSearchParams) => UnknownAction
  /** Puts a sign of loading in the place of the rows, until the search has ended. */
  hideRows: UnknownAction[]
  run: (dispatch: AppDispatch) => unknown
}

const saved: Search = {
  params: state => state.kelpaStore.kelpaStoreMySavedListSearchParams,
  setParams: setKelpaStoreMySavedListSearchParams,
  hideRows: [setStoreBusy(true)],
  run: dispatch => dispatch(searchMySaved()),
}

const storeResults: Search = {
  params: state => state.kelpaStore.kelpaStoreSearchParams,
  setParams: setStoreSearchParams,
  hideRows: [setStoreBusy(true)],
  run: dispatch => dispatch(searchProduct()),
}

/** The store's feed and all screens that pick products show one list. */
const sharedList = (list: FilteredList): Search => ({
  params: state => state.product.searchParams,
  setParams: setSearchParams,
  hideRows: [resetProductListWithSearchResult(), setFetchingForFilterOrSortBy(true)],
  run: searchAgain(list),
})

const searchOf = (list: FilteredList) =>
  list === 'MySaved' ? saved : list === 'KelpaStoreProductList' ? storeResults : sharedList(list)

/** The order that a list stands in. */
export const sortOf = (state: RootState, list: FilteredList) => searchOf(list).params(state).sort

export const sortList =
  (list: FilteredList, sort: ProductSort) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { params, setParams } = searchOf(list)
    dispatch(setParams({ ...params(getState()), sort }))
    dispatch(searchAnew(list))
  }

/** Searches with the parameters as they stand now, in the place of the rows. */
export const searchAnew = (list: FilteredList) => (dispatch: AppDispatch) => {
  const { hideRows, run } = searchOf(list)
  for (const step of hideRows) dispatch(step)
  void dispatch(run)
}

/** Searches a list for what is chosen on the filter screen. */
export const filterList = (list: FilteredList) => async (dispatch: AppDispatch) => {
  dispatch(narrowList(list))
  // My saved and the store's results keep their rows until the new ones are there.
  const isShared = list !== 'MySaved' && list !== 'KelpaStoreProductList'
  if (isShared) dispatch(setFetchingForFilterOrSortBy(true))
  await dispatch(searchOf(list).run)
}

/** The next search will be for what is chosen on the filter screen. My saved has filters of its own. */
export const narrowList = (list?: FilteredList) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { filterIndex, filterPrice } = getState()
  const { price, ...chosen } = filterIndex.searchIndexParams
  const { minsVal, maxsVal } = filterPrice
  // The end of the range that the filter screen offers is no limit: something dearer may have come since.
  const min = price.min > minsVal ? price.min * 100 : 0
  const max = maxsVal && price.max >= maxsVal ? 0 : price.max * 100
  const filters = { ...chosen, price: { min, max } }
  for (const { params, setParams } of list === 'MySaved' ? [saved] : [storeResults, sharedList('Product')]) {
    dispatch(setParams({ ...params(getState()), ...filters }))
  }
}
