import { _delete, _post } from '@/core/client/client'
import { noAnswer } from '@/core/client/requestFailure'
import { setIsCollect } from '@/store/heart'
import { removeSavedProduct } from '@/store/kelpaStore'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Product } from '@/types/product'
import { searchMySavedLoadMore } from './search'

const FAVORITES = '/kelpa/v2/product-gateway/favorites'

/** What the creator wants last for each product whose heart is on its way to the service. */
const wishes = new Map<Id, boolean>()

/** The heart itself tells of a failure. */
const send = (skuProductId: Id, isSaved: boolean) =>
  isSaved
    ? _post({ apiUrl: FAVORITES, skuProductId: [skuProductId], purpose: skuProductId, quiet: true })
    : _delete({ apiUrl: `${FAVORITES}/${encodeURIComponent(skuProductId)}`, quiet: true })

/**
 * Shows a heart at once wherever its product is, then tells the service. Quick taps end as the last one meant it; after
 * a failure the heart shows again what the service holds. Answers whether the product was newly saved.
 */
export const setHeart =
  ({ sku: { skuProductId } }: Product, wish: boolean) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const isOnItsWay = wishes.has(skuProductId)
    wishes.set(skuProductId, wish)
    dispatch(setIsCollect({ skuProductId, isCollect: wish }))
    if (isOnItsWay) return false

    let isSaved = !wish
    try {
      while (wishes.get(skuProductId) !== isSaved) {
        await send(skuProductId, !isSaved)
        isSaved = !isSaved
      }
    } catch (error) {
      noAnswer(error)
    }
    wishes.delete(skuProductId)

    // Also for lists that were asked for before the tap and have arrived since.
    dispatch(setIsCollect({ skuProductId, isCollect: isSaved }))
    if (isSaved === wish && !isSaved) {
      dispatch(removeSavedProduct(skuProductId))
      if (!getState().kelpaStore.kelpaStoreMySavedList.data?.length) void dispatch(searchMySavedLoadMore())
    }
    return isSaved
  }
