import { reloadStore } from '@/actions/store/reloadStore'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { productJump } from './productJump'

/**
 * A press on the store's tab has begun to load it. Who comes another way finds it empty, or with what was searched for
 * elsewhere; and whoever comes back may find more.
 */
export const loadStore =
  ({ isNewVisit = false } = {}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { product, kelpaStore, editorPosition } = getState()
    if (kelpaStore.fetchingFloorList) return
    const wasEditing = editorPosition.currentProductEditPosition === 'FOR_BIO'
    if (isNewVisit || wasEditing || (!product.productListDone && !product.productListError)) dispatch(productJump())
    else if (!product.productList.data?.length && !product.fetchingProductList) dispatch(reloadStore())
  }
