import { reloadStore } from '@/actions/store/reloadStore'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { productJump } from './productJump'

/** A press on the store's tab has begun to load it. Who comes another way finds it empty, and whoever comes back may find more. */
export const loadStore = (dispatch: AppDispatch, getState: () => RootState) => {
  const { productList, productListDone, productListError, fetchingProductList } = getState().product
  if (fetchingProductList) return
  if (!productListDone && !productListError) dispatch(productJump())
  else if (!productList.data?.length) dispatch(reloadStore())
}
