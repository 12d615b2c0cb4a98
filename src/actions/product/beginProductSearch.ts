import { resetSearchResult, type SharedList, setSearchProductListQuery } from '@/store/product'
import type { AppDispatch } from '@/store/rootStore'
import { reactComponentsAllData } from './filterIndex'

/** A new search starts without the filters and results of the last one. Which list it is for may still be open. */
export const beginProductSearch =
  (query = '', list: SharedList | '' = '') =>
  (dispatch: AppDispatch) => {
    dispatch(reactComponentsAllData())
    dispatch(resetSearchResult(list))
    dispatch(setSearchProductListQuery(query))
  }
