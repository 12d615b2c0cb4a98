import { searchProduct } from '@/actions/product/product'
import type { AppDispatch } from '@/store/rootStore'
import { getFloorDataList, getLostCategories, getWaterfullTitleRule } from './arrangement'

/** Loads all that the store's home shows, with its category and filters as they are. */
export const reloadStore = () => (dispatch: AppDispatch) => {
  void dispatch(searchProduct())
  void dispatch(getFloorDataList())
  void dispatch(getWaterfullTitleRule())
  dispatch(getLostCategories)
}
