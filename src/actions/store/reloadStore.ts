import { searchProduct } from '@/actions/product/product'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { getFloorDataList, getKelpaStoreCategory, getWaterfullTitleRule } from './arrangement'

/** Loads all that the store's home shows, with its category and filters as they are. */
export const reloadStore = () => (dispatch: AppDispatch, getState: () => RootState) => {
  void dispatch(searchProduct())
  void dispatch(getFloorDataList())
  void dispatch(getWaterfullTitleRule())
  if (getState().kelpaStore.kelpaStoreCategoryListError) void dispatch(getKelpaStoreCategory())
}
