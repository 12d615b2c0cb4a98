import { askAndStore } from '@/actions/showAtOnce'
import { _post } from '@/core/client/client'
import { noAnswer } from '@/core/client/requestFailure'
import { setIsCollect } from '@/store/heart'
import { INITIAL_SEARCH_PARAMS } from '@/store/product'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { productPage } from '@/utils/answers/product'

/** Fills the hearts of what an account has saved, in the lists that a guest was shown before she signed in. */
export const showSavedHearts = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { product, kelpaStore } = getState()
  const { productList, floorList, productTabList, recommendMap } = kelpaStore
  const lists = [product.productList, productList, floorList, ...Object.values(productTabList)]
  const hasSeenProducts = lists.some(({ data }) => data) || Object.keys(recommendMap).length > 0
  if (!hasSeenProducts) return

  const apiUrl = '/kelpa/v2/product-gateway/collection/search'
  const search = { ...INITIAL_SEARCH_PARAMS, cursor: '', page: 1, pageSize: 100 }
  try {
    const ask = () => _post({ apiUrl, purpose: 'hearts', quiet: true, ...search }, productPage)
    const fill = ({ sku: { skuProductId } }: Product) => setIsCollect({ skuProductId, isCollect: true })
    await dispatch(askAndStore(ask, ({ data }) => data.map(fill)))
  } catch (error) {
    noAnswer(error)
  }
}
