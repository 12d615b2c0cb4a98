import { editedPost } from '@/store/post'
import { MAX_SELECTED } from '@/store/product'
import type { RootState } from '@/store/rootStore'

/**
 * How many more products can be ticked, for the post that is being edited or for the shop.
 * Less than none when the post has got others meanwhile.
 */
export function remainingCount(state: RootState) {
  const isForPost = state.editorPosition.currentSearchPosition === 'ADD_PRODUCT_TO_POST'
  const onPost = isForPost ? (editedPost(state)?.products.length ?? 0) : 0
  return MAX_SELECTED - onPost - state.product.productListCheckedCount
}
