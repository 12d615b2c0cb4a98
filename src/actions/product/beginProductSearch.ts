import { resetSearchResult, setSearchProductListQuery } from '@/store/product'
import type { AppDispatch } from '@/store/rootStore'
import { reactComponentsAllData } from './filterIndex'

/** A new search starts without the filters and results of the last one. */
export const beginProductSearch =
  (query = '') =>
  (dispatch: AppDispatch) => {
    dispatch(reactComponentsAllData())
    dispatch(resetSearchResult())
    dispatch(setSearchProductListQuery(query))
  }
