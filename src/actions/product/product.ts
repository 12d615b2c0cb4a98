import { type LoadedList, loadList } from '@/actions/loadList'
import { _post } from '@/core/client/client'
import { setFetchingProductList, setProductList, setProductListDone, setProductListError } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { ProductPage } from '@/types/product'
import { productPage } from '@/utils/answers/product'

const results: LoadedList<ProductPage> = {
  name: 'product/productList',
  busy: setFetchingProductList,
  failed: setProductListError,
  store: page => [setProductList(page), setProductListDone(true)],
}

/** Loads the first page of products that match the keyword and the filters. */
export const searchProduct = createAppAsyncThunk('Product/searchProduct', (_: undefined, { dispatch, getState }) => {
  const { searchPageParams, searchParams, searchProductListQuery } = getState().product
  const search = { ...searchPageParams, ...searchParams, query: searchProductListQuery }
  return dispatch(
    loadList(results, () => _post({ apiUrl: '/kelpa/v2/product-gateway/search', ...search }, productPage)),
  )
})
