import { whileLoading } from '@/actions/whileLoading'
import { _put } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { segment } from '@/core/client/segment'
import { tellFailure } from '@/core/messages/tellFailure'
import { setCurrentEditProductNext } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { buildConvertProductItem } from '@/utils/addProductEntry'
import { changeEntries } from './changeEntries'

/** The edited product, less the tile that adds pictures. */
const withoutButtons = (product: Product): Product => ({
  ...product,
  sku: {
    ...product.sku,
    resource: { medias: product.sku.resource.medias.filter(media => !media.isButton) },
  },
})

/** Puts the product in the place of its older self, also inside posts. */
const showProduct = (product: Product) => {
  const renewed = (other: Product) => (other.sku.skuProductId === product.sku.skuProductId ? product : other)
  return changeEntries(entry =>
    entry.type === 'Product'
      ? { ...entry, data: renewed(entry.data) }
      : { ...entry, data: { ...entry.data, products: entry.data.products.map(renewed) } },
  )
}

/** Saves what the creator has changed of a product that was made from an address. */
const saveEditedProduct = (name: string) =>
  createAppAsyncThunk(`Product/${name}`, async (_: undefined, { dispatch, getState }) => {
    const { collections, post, product } = getState()
    const { item } = post.currentEditPost
    const edited = product.currentEditProductNext.data && withoutButtons(product.currentEditProductNext.data)
    if (!item || !edited) return
    const save = async () => {
      await _put({
        apiUrl: `/kelpa/v2/feeds/${segment(collections.changeClickCollection ? item.uniqueCode : item.id)}`,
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
      // another one may be edited by now
      if (getState().product.currentEditProductNext === product.currentEditProductNext) {
        dispatch(setCurrentEditProductNext({}))
      }
    }
    await whileLoading(save).catch(error => dispatch(tellFailure(requestFailure(error))))
  })

export const editConvertProductsForMasnory = saveEditedProduct('editConvertProductsForMasnory')
export const editConvertProductsForPost = saveEditedProduct('editConvertProductsForPost')
