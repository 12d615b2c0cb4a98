import { addOnce } from '@/actions/addOnce'
import { addToShop } from '@/actions/bio/addToShop'
import { changeProducts } from '@/actions/bio/changeEntries'
import { getPostList, showWholeShop } from '@/actions/bio/post'
import { _post } from '@/core/client/client'
import { segment } from '@/core/client/segment'
import { sendOrFind } from '@/core/client/sendOrFind'
import { showMention } from '@/core/messages/showMention'
import { showNoCancelModal } from '@/core/messages/showModal'
import { editedPost } from '@/store/post'
import {
  isPicked,
  setConvertProductAddedCount,
  setProductItemChecked,
  setProductList,
  setProductListEmptyForAddAll,
} from '@/store/product'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { FeedEntry } from '@/types/feed'
import type { AddProductEntry, Product } from '@/types/product'
import { buildProductItem } from '@/utils/addProductEntry'
import { pageOf } from '@/utils/answers/page'
import { product } from '@/utils/answers/product'
import type { PickListName } from '@/utils/pickPops'
import { uniqueProducts } from '@/utils/uniqueProducts'
import { goOnWhileEmpty } from './product'
import { reportAddedProducts } from './reportAddedProducts'

const pickedProducts = ({ product: { productList } }: RootState) => productList.data?.filter(isPicked) ?? []

const inShop = ({ sku }: Product) => `product ${sku.skuProductId}`
const onPost = (id: Id) => (product: Product) => `${inShop(product)} on post ${id}`

/** Whether an entry is a certain post, with all of these products. */
const hasProducts = (postId: Id, products: Product[]) => (entry: FeedEntry) => {
  if (entry.type !== 'Post' || entry.data.id !== postId) return false
  const held = entry.data.products.map(inShop)
  return products.map(inShop).every(id => held.includes(id))
}

/** Puts the ticked products on the post that is being edited. Its first ones publish it. */
export const addProductsToPost = createAppAsyncThunk(
  'Product/addProductsToPost',
  async ({ list }: { list?: PickListName } | undefined = {}, { dispatch, getState }) => {
    const post = editedPost(getState())
    const isConversion = list === 'BioConvertProductList'
    if (!post) return
    await addOnce(pickedProducts(getState()), onPost(post.id), async picked => {
      const data = picked.map(buildProductItem)
      const verb = isConversion ? 'add' : ''
      const request = { apiUrl: `/kelpa/v1/posts/${segment(post.id)}/products`, purpose: addressesOf(data), data, verb }
      const answer = await sendOrFind(
        () => _post(request, pageOf(product)),
        async () => {
          await dispatch(getPostList())
          return getState().post.postList.data?.some(hasProducts(post.id, picked)) ? { data: picked } : undefined
        },
      )

      dispatch(reportAddedProducts(data))
      void dispatch(showMention({ mentionText: 'Added' }))
      // the list may be there for another post by now, or for the store
      const isForPost = getState().editorPosition.currentSearchPosition === 'ADD_PRODUCT_TO_POST'
      if (isForPost && editedPost(getState())?.id === post.id) void dispatch(takeOut(picked, isConversion))
      dispatch(
        changeProducts(post.id, products =>
          uniqueProducts([...products, ...(answer.data.length ? answer.data : picked)]),
        ),
      )
      if (!post.products.length) {
        showNoCancelModal({ title: 'Success', desc: 'Post published.', okText: 'OK' })
      }
    })
  },
)

/** Takes what the post has now out of the list. The product of the link just converted stays, and can't be ticked again. */
const takeOut =
  (added: Product[], isConversion: boolean) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { productList } = getState().product
    const isConverted = (row?: Product) => isConversion && row?.from === 'Converts'
    const ids = added.map(({ sku }) => sku.skuProductId)
    const isAdded = ({ sku }: Product) => ids.includes(sku.skuProductId)
    const rows = productList.data ?? []
    if (!rows.some(isAdded)) return // another list by now
    const rest = rows
      .filter(row => isConverted(row) || !isAdded(row))
      .map(row => (isAdded(row) ? { ...row, existInPost: true } : row))
    const isConvertedLeft = rows.length > 1 && rest.length === 1 && isConverted(rest[0])

    dispatch(setProductList({ ...productList, data: rest, ...(isConvertedLeft && { allAddedToPost: true }) }))
    if (added.some(isConverted)) dispatch(setConvertProductAddedCount(1))
    await dispatch(goOnWhileEmpty())
    const { productList: now, productListHasMore } = getState().product
    if (!now.data?.length && !productListHasMore) dispatch(setProductListEmptyForAddAll(true))
  }

const addressesOf = (data: AddProductEntry[]) => data.map(({ canonicalUrl }) => canonicalUrl).join()

const putIntoShop = (data: AddProductEntry[]) => {
  const ids = data.map(({ skuId }) => `${skuId}`)
  return addToShop(ids, async () => {
    await _post({
      apiUrl: '/kelpa/v2/feeds',
      purpose: addressesOf(data),
      data: {
        type: 'Product',
        data: {
          '@type': 'type.googleapis.com/quorvelin.kelpa.v1.post.AddProductRequest',
          postId: '0',
          data,
          from: 'ProductFromWarehouse',
          verb: '',
        },
      },
    })
    return ids
  })
}

/** Puts the ticked products into the page's shop. */
export const addProductsToMasnory = createAppAsyncThunk(
  'Product/addProductsToMasnory',
  (_: undefined, { dispatch, getState }) =>
    addOnce(pickedProducts(getState()), inShop, async picked => {
      const data = picked.map(buildProductItem)
      await dispatch(putIntoShop(data))
      dispatch(reportAddedProducts(data))
      dispatch(untick(picked))
      dispatch(showWholeShop)
      void dispatch(showMention({ mentionText: 'Added' }))
    }),
)

/** Others may have been ticked since. */
const untick = (added: Product[]) => (dispatch: AppDispatch, getState: () => RootState) => {
  const ids = added.map(({ sku }) => sku.skuProductId)
  for (const [index, { sku }] of getState().product.productList.data?.entries() ?? []) {
    if (ids.includes(sku.skuProductId)) dispatch(setProductItemChecked({ index, value: false }))
  }
}

/** Puts one product of the store into the page's shop. */
export const addOneProductToMasnory = createAppAsyncThunk(
  'Product/addOneProductToMasnory',
  ({ item }: { item: Product }, { dispatch }) =>
    addOnce([item], inShop, async () => {
      const data = buildProductItem(item)
      dispatch(reportAddedProducts(data))
      await dispatch(putIntoShop([data]))
      void dispatch(showMention({ mentionText: 'Added to my Bio shop.' }))
      dispatch(showWholeShop)
    }),
)
