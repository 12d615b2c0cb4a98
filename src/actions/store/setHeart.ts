import { showAtOnce } from '@/actions/showAtOnce'
import { _post } from '@/core/client/client'
import { remove } from '@/core/client/remove'
import { segment } from '@/core/client/segment'
import { setIsCollect } from '@/store/heart'
import { removeSavedProduct } from '@/store/kelpaStore'
import type { AppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { Product } from '@/types/product'

const FAVORITES = '/kelpa/v2/product-gateway/favorites'

interface Heart {
  /** What the creator wants last. */
  wish: boolean
  /** What the service holds. */
  isSaved: boolean
}

/** Those on their way to the service. */
const underWay = new Map<Id, Heart>()

/** Quiet: the heart itself tells of a failure. */
const send = (skuProductId: Id, isSaved: boolean) =>
  isSaved
    ? _post({ apiUrl: FAVORITES, skuProductId: [skuProductId], purpose: skuProductId, quiet: true })
    : remove({ apiUrl: `${FAVORITES}/${segment(skuProductId)}`, quiet: true })

/** Shows a heart wherever its product is. "My saved" keeps the product until the service has let it go. */
const show = (skuProductId: Id, heart: Heart) => (dispatch: AppDispatch) => {
  dispatch(setIsCollect({ skuProductId, isCollect: heart.wish }))
  if (!heart.wish && !heart.isSaved) dispatch(removeSavedProduct(skuProductId))
}

/** Saves a product, or lets it go. Quick taps end as the last one meant it. Tells whether the service has followed. */
export const setHeart =
  ({ sku: { skuProductId } }: Product, wish: boolean) =>
  async (dispatch: AppDispatch) => {
    const earlier = underWay.get(skuProductId)
    const heart = Object.assign(earlier ?? { isSaved: !wish }, { wish })
    const showIt = show(skuProductId, heart)
    if (earlier) {
      dispatch(showIt)
      return false
    }

    underWay.set(skuProductId, heart)
    const undo = () => {
      heart.wish = heart.isSaved
      dispatch(showIt)
    }
    const isDone = await dispatch(
      showAtOnce(showIt, undo, async () => {
        while (heart.wish !== heart.isSaved) {
          await send(skuProductId, !heart.isSaved)
          heart.isSaved = !heart.isSaved
        }
      }),
    )
    underWay.delete(skuProductId)
    if (isDone) dispatch(showIt)
    return isDone
  }
