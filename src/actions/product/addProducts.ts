import { showLoading } from '@/actions/app/loading'
import { showMention } from '@/actions/app/mention'
import { changeProducts } from '@/actions/bio/changeEntries'
import { getPostList } from '@/actions/bio/post'
import { _post } from '@/core/client/client'
import { showAlert } from '@/core/messages/showAlert'
import { editedPost } from '@/store/editedPost'
import { setLoadingVisible } from '@/store/loading'
import {
  cleanProductItemChecked,
  isPicked,
  setConvertProductAddedCount,
  setFetchingAddTo,
  setProductList,
  setProductListEmptyForAddAll,
} from '@/store/product'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { AddProductEntry, Product } from '@/types/product'
import { buildProductItem } from '@/utils/addProductEntry'
import { pageOf } from '@/utils/answers/page'
import { product } from '@/utils/answers/product'
import { DOUBLE_TAP } from '@/utils/doubleTap'
import { goOnWhileEmpty } from './product'
import { reportAddedProducts } from './reportAddedProducts'

const pickedProducts = ({ product: { productList } }: RootState) => productList.data?.filter(isPicked) ?? []

/** One at a time, under the loading layer: a second tap adds nothing twice. */
const whileAdding = (add: () => Promise<void>) => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().product.fetchingAddTo) return
  dispatch(setFetchingAddTo(true))
  void dispatch(showLoading(true))
  try {
    await add()
  } finally {
    dispatch(setFetchingAddTo(false))
    dispatch(setLoadingVisible(false))
  }
}

/** Puts the ticked products on the post that is being edited. Its first ones publish it. */
export const addProductsToPost = createAppAsyncThunk(
  'Product/addProductsToPost',
  (_: undefined, { dispatch, getState }) =>
    dispatch(
      whileAdding(async () => {
        const post = editedPost(getState())
        const picked = pickedProducts(getState())
        if (!post || !picked.length) return
        const data = picked.map(buildProductItem)
        const verb = isConverted(getState().product.productList.data?.[0]) ? 'add' : ''
        const answer = await _post({ apiUrl: `/kelpa/v1/posts/${post.id}/products`, data, verb }, pageOf(product))

        dispatch(reportAddedProducts(data))
        void dispatch(showMention({ mentionText: 'Added' }))
        void dispatch(takeOut(picked))
        dispatch(changeProducts(post.id, products => withoutDoubles([...products, ...answer.data])))
        if (!post.products.length) {
          showAlert({ title: 'Success', desc: 'Post published.', buttonOptions: [{ text: 'OK' }] })
        }
      }),
    ),
)

const isConverted = (row?: Product) => row?.from === 'Converts'

const withoutDoubles = (products: Product[]) => [
  ...new Map(products.map(entry => [entry.sku.skuProductId, entry])).values(),
]

/** Takes what the post has now out of the list. The product of a converted link stays, and can't be ticked again. */
const takeOut = (added: Product[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { productList } = getState().product
  const ids = added.map(({ sku }) => sku.skuProductId)
  const isAdded = ({ sku }: Product) => ids.includes(sku.skuProductId)
  const rows = productList.data ?? []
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

const putIntoShop = (data: AddProductEntry[]) =>
  _post({
    apiUrl: '/kelpa/v2/feeds',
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

/** Puts the ticked products into the page's shop. */
export const addProductsToMasnory = createAppAsyncThunk(
  'Product/addProductsToMasnory',
  (_: undefined, { dispatch, getState }) =>
    dispatch(
      whileAdding(async () => {
        const data = pickedProducts(getState()).map(buildProductItem)
        if (!data.length) return
        await putIntoShop(data)
        dispatch(reportAddedProducts(data))
        dispatch(cleanProductItemChecked())
        void dispatch(getPostList())
        void dispatch(showMention({ mentionText: 'Added' }))
      }),
    ),
)

/** The service may have answered the first of two taps before the second comes. */
const lastAdded = { id: '', time: 0 }

/** Puts one product of the store into the page's shop. */
export const addOneProductToMasnory = createAppAsyncThunk(
  'Product/addOneProductToMasnory',
  async ({ item }: { item: Product }, { dispatch }) => {
    const tapped = { id: item.sku.skuProductId, time: Date.now() }
    if (tapped.id === lastAdded.id && tapped.time - lastAdded.time < DOUBLE_TAP) return
    Object.assign(lastAdded, tapped)

    await dispatch(
      whileAdding(async () => {
        const data = [buildProductItem(item)]
        dispatch(reportAddedProducts(data))
        await putIntoShop(data)
        void dispatch(showMention({ mentionText: 'Added to my Bio shop.', mentionId: 'productPage' }))
        void dispatch(getPostList())
      }),
    )
  },
)
