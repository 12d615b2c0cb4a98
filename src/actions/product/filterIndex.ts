import { removePendingRequestImmediately } from '@/core/client/client'
import { setBrandsList } from '@/store/brands'
import { setCategoryList } from '@/store/filterCategory'
import { changeFilters, resetFilterAllData } from '@/store/filterIndex'
import { resetPriceComponent, setMaxMinObj } from '@/store/filterPrice'
import { setSearchParams as setStoreSearchParams } from '@/store/kelpaStore'
import { setSearchParams } from '@/store/product'
import { setRetailerList } from '@/store/retailer'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { FilteredList } from '@/types/filters'
import type { CategoryPath } from '@/utils/categoryPath'
import { setCategoryPath } from './filterCategory'
import { narrowList } from './filteredLists'

/** Clears every chosen filter, but for this category path; the price goes back to the whole range of the list. */
const clearFilters =
  (path: CategoryPath, list?: FilteredList) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { minsVal, maxsVal } = getState().filterPrice
    dispatch(resetFilterAllData())
    dispatch(changeFilters({ price: { min: minsVal, max: maxsVal } }))
    dispatch(setCategoryPath(path))
    dispatch(narrowList(list))
  }

/** Clears every chosen filter, also in what the list will be searched with. */
export const reactAllData = (list?: FilteredList) => clearFilters([], list)

/** The same, but the chosen category stays at its top level. */
export const reactAllDataNotCategory = () => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(clearFilters(getState().filterCategory.categorySelectTree.slice(0, 1)))

const forgetChoices = () => (dispatch: AppDispatch) => {
  dispatch(resetFilterAllData())
  dispatch(setCategoryPath([]))
  dispatch(resetPriceComponent())
  dispatch(setCategoryList([]))
  dispatch(setBrandsList([]))
  dispatch(setRetailerList([]))
  // What was asked for the store would be offered for the next list.
  removePendingRequestImmediately(['/kelpa/v2/brands', '/kelpa/v2/retailers'].map(url => ({ method: 'get', url })))
}

/** Forgets what was chosen and what there was to choose from, as before a new search: no list is narrowed any more. */
export const reactComponentsAllData = () => (dispatch: AppDispatch) => {
  dispatch(forgetChoices())
  dispatch(narrowList())
}

/** Begins without choices, for a list that lies above others. Returns what brings theirs back. */
export const setChoicesAside = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { brands, filterCategory, filterIndex, filterPrice, kelpaStore, product, retailer } = getState()
  dispatch(forgetChoices())
  return () => {
    dispatch(forgetChoices())
    dispatch(setCategoryPath(filterCategory.categorySelectTree))
    dispatch(changeFilters(filterIndex.searchIndexParams))
    dispatch(setMaxMinObj(filterPrice))
    dispatch(setCategoryList(filterCategory.categoryList))
    dispatch(setBrandsList(brands.BrandsList))
    dispatch(setRetailerList(retailer.RetailerList))
    dispatch(setSearchParams(product.searchParams))
    dispatch(setStoreSearchParams(kelpaStore.kelpaStoreSearchParams))
  }
}
