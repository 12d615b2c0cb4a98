import { reloadStore } from '@/actions/store/reloadStore'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { productJump } from './productJump'

/** For whoever comes back to the store: it may be empty, or show what was searched for elsewhere. */
export const loadStore = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { product, kelpaStore } = getState()
  dispatch(setCurrentProductEditPosition('FOR_KELPA_STORE'))
  const isOwn = product.rowsOf.list === 'Product'
  if (isOwn && kelpaStore.fetchingFloorList) return
  if (!isOwn || (!product.productListDone && !product.productListError)) dispatch(productJump())
  else if (!product.productList.data?.length && !product.fetchingProductList) dispatch(reloadStore())
}
