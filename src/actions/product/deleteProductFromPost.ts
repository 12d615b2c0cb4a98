import { changeProducts } from '@/actions/bio/changeEntries'
import { remove } from '@/core/client/remove'
import { requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { showMention } from '@/core/messages/showMention'
import { showNoCancelModal } from '@/core/messages/showModal'
import { tellFailure } from '@/core/messages/tellFailure'
import { editedPost } from '@/store/post'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Product } from '@/types/product'

/** Takes a product off the post that is being edited. Without its last one the post is no longer published. */
export const deleteProductFromPost = createAppAsyncThunk(
  'Product/deleteProductFromPost',
  async ({ item: { sku } }: { item: Product }, { dispatch, getState }) => {
    const post = editedPost(getState())
    if (!post) return
    const postId = post.id
    const isMeant = (other: Product) => other.sku.skuProductId === sku.skuProductId
    let left = post.products
    const mark = (fetchingProductDelete: boolean) =>
      changeProducts(postId, products =>
        products.map(other => (isMeant(other) ? { ...other, fetchingProductDelete } : other)),
      )

    dispatch(mark(true))
    try {
      const apiUrl = `/kelpa/v1/posts/${segment(postId)}/products/${segment(sku.skuProductId)}`
      await remove({ apiUrl })
    } catch (error) {
      dispatch(mark(false))
      dispatch(tellFailure(requestFailure(error)))
      return
    }
    dispatch(
      changeProducts(postId, products => {
        left = products.filter(other => !isMeant(other))
        return left
      }),
    )
    if (left.length) void dispatch(showMention({ mentionText: 'Removed' }))
    else showNoCancelModal({ title: 'Warning', desc: 'Post unpublished.', okText: 'OK' })
  },
)
