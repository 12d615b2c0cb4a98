import { askAndStore } from '@/actions/showAtOnce'
import { whileBusy } from '@/actions/whileBusy'
import { _get, _post, removePendingRequestImmediately } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import {
  fillEntry,
  type OpenedProduct,
  openEntry,
  setEntryFailed,
  setFetchingRecommendProductList,
} from '@/store/kelpaStore'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { recommendations } from '@/utils/answers/product'
import { flag, recordOf } from '@/utils/read'

// Fills `state.kelpaStore` for the pages of products. What is recommended for a post is in actions/product/product.ts.

const shopAnswer = recordOf({ inAppBrowser: flag })

const RECOMMEND = '/kelpa/v2/product-gateway/recommend'

const whileRecommending = whileBusy(setFetchingRecommendProductList)

/** Loads what is recommended beside an opened product, and whether its shop can be shown inside the app. */
export const searchRecomend = createAppAsyncThunk(
  'KelpaStore/searchRecomend',
  ({ item: opened }: { item: OpenedProduct }, { dispatch }) =>
    whileRecommending(dispatch, async () => {
      const key = opened.item.sku.skuProductId
      const ask = () => askBeside(opened)
      dispatch(setEntryFailed({ key, hasFailed: false }))
      try {
        await dispatch(askAndStore(ask, beside => [fillEntry({ key, ...beside })]))
      } catch (error) {
        if (!requestFailure(error).isCanceled) dispatch(setEntryFailed({ key, hasFailed: true }))
      }
    }),
)

async function askBeside(opened: OpenedProduct) {
  const { sku, sourceSku, from } = opened.item
  const sourceId = sourceSku?.skuProductId
  // Several products may lie open on top of each other: each gets its own answers, and tells itself of a failure.
  const asked = { purpose: sku.skuProductId, quiet: true }
  const [{ inAppBrowser }, recommendData] = await Promise.all([
    _get({ apiUrl: '/kelpa/v2/retailers/in-app-browser', data: { name: sku.siteName }, ...asked }, shopAnswer),
    _post(
      {
        apiUrl: RECOMMEND,
        ...asked,
        item: opened,
        from: sourceId ? 'Products' : from,
        page: 1,
        pageSize: 40,
        imageUrl: sku.resource.medias[0]?.detail.originalUrl,
        skuId: sku.skuId,
        title: sku.title,
        skuProductId: sourceId || sku.skuProductId,
        cursor: '',
      },
      recommendations,
    ),
  ])
  return { inAppBrowser, recommendData }
}

/** The product's page has closed. */
export const stopRecommending = (skuProductId: Id) =>
  removePendingRequestImmediately([{ method: 'post', url: RECOMMEND, purpose: skuProductId }])

/** Puts a product where its page finds it; the caller opens "ProductDetail" with the key it gets. */
export const openProduct = (opened: OpenedProduct) => (dispatch: AppDispatch) => {
  dispatch(openEntry({ ...opened, openedAt: Date.now() }))
  void dispatch(searchRecomend({ item: opened }))
  return opened.item.sku.skuProductId
}
