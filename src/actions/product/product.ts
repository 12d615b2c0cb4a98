import { _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { setFetchingProductList, setProductList, setProductListDone, setProductListError } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'
import { productPage } from '@/utils/answers/product'

/** Loads the first page of products that match the keyword and the filters. */
export const searchProduct = createAppAsyncThunk(
  'Product/searchProduct',
  async (_: undefined, { dispatch, getState }) => {
    const { searchPageParams, searchParams, searchProductListQuery } = getState().product
    dispatch(setFetchingProductList(true))
    try {
      const search = { ...searchPageParams, ...searchParams, query: searchProductListQuery }
      const products = await _post({ apiUrl: '/kelpa/v2/product-gateway/search', ...search }, productPage)
      dispatch(setProductList(products))
      dispatch(setProductListDone(true))
      dispatch(setProductListError(false))
    } catch (error) {
      if (requestFailure(error).isCanceled) return // the newer search has taken over
      dispatch(setProductListError(true))
    }
    dispatch(setFetchingProductList(false))
  },
)
