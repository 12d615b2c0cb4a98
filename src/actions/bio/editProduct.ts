import { showLoading } from '@/actions/app/loading'
import { _put } from '@/core/client/client'
import { setItemCollectionDetailList } from '@/store/collections'
import { setLoadingVisible } from '@/store/loading'
import { setPostList } from '@/store/post'
import { setCurrentEditProductNext } from '@/store/product'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import type { Product } from '@/types/product'
import { buildConvertProductItem } from '@/utils/addProductEntry'

/** The edited product, less the tile that adds pictures. */
const withoutButtons = (product: Product): Product => ({
  ...product,
  sku: {
    ...product.sku,
    resource: { medias: product.sku.resource.medias.filter(media => !media.isButton) },
  },
})

/** Puts the product in the place of its older self, also inside posts. */
function replaceProduct(entries: FeedEntry[], product: Product): FeedEntry[] {
  const isSame = (other: Product) => other.sku.skuProductId === product.sku.skuProductId
  return entries.map(entry => {
    if (entry.type === 'Product') return isSame(entry.data) ? { ...entry, data: product } : entry
    const products = entry.data.products.map(other => (isSame(other) ? product : other))
    return { ...entry, data: { ...entry.data, products } }
  })
}

/** The editor shows either the whole shop or one collection. */
const showProduct = (product: Product) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { collections, post } = getState()
  const { data: collection, page } = collections.itemCollectionDetailList
  if (collections.changeClickCollection) {
    if (!collection) return
    dispatch(
      setItemCollectionDetailList({ data: { ...collection, data: replaceProduct(collection.data, product) }, page }),
    )
  } else dispatch(setPostList({ ...post.postList, data: replaceProduct(post.postList.data ?? [], product) }))
}

/** Saves what the creator has changed of a product that was made from an address. */
const saveEditedProduct = (name: string) =>
  createAppAsyncThunk(`Product/${name}`, async (_: undefined, { dispatch, getState }) => {
    const { collections, post, product } = getState()
    const { item } = post.currentEditPost
    const edited = product.currentEditProductNext.data && withoutButtons(product.currentEditProductNext.data)
    if (!item || !edited) return
    void dispatch(showLoading(true))
    try {
      await _put({
        apiUrl: `/kelpa/v2/feeds/${collections.changeClickCollection ? item.uniqueCode : item.id}`,
        type: 'Product',
        data: {
          '@type': 'type.googleapis.com/quorvelin.kelpa.v1.post.AddProductRequest',
          postId: '0',
          data: [buildConvertProductItem(edited)],
          verb: 'edit',
          from: 'ProductFromConvert',
        },
      })
      dispatch(showProduct(edited))
      dispatch(setCurrentEditProductNext({}))
    } finally {
      dispatch(setLoadingVisible(false))
    }
  })

export const editConvertProductsForMasnory = saveEditedProduct('editConvertProductsForMasnory')
export const editConvertProductsForPost = saveEditedProduct('editConvertProductsForPost')
