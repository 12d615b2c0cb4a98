import { setItemCollectionDetailList } from '@/store/collections'
import { setCurrentEditPost, setPostList } from '@/store/post'
import type { AppDispatch, RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry, Post } from '@/types/feed'
import type { Product } from '@/types/product'

/** Changes entries of the shop wherever they show: in the feed, in the open collection, and in the one being edited. */
export const changeEntries =
  (change: (entry: FeedEntry) => FeedEntry) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { collections, post } = getState()
    const { currentEditPost, postList } = post
    const { data: collection, ...rest } = collections.itemCollectionDetailList
    if (postList.data) dispatch(setPostList({ ...postList, data: postList.data.map(change) }))
    if (collection) {
      dispatch(setItemCollectionDetailList({ ...rest, data: { ...collection, data: collection.data.map(change) } }))
    }
    if (currentEditPost.item) dispatch(setCurrentEditPost({ ...currentEditPost, item: change(currentEditPost.item) }))
  }

/** Changes the products of a post. One without any is not shown to visitors. */
export const changeProducts = (postId: Id, change: (products: Product[]) => Product[]) =>
  changeEntries(entry => {
    if (entry.type !== 'Post' || entry.data.id !== postId) return entry
    const products = change(entry.data.products)
    const status: Post['status'] = products.length ? 'PostTypesDisplay' : 'PostUnpublished'
    return { ...entry, data: { ...entry.data, products, status } }
  })
