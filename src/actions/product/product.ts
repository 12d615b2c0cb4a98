import { loadList, loadMore, type PagedList } from '@/actions/loadList'
import { trackPageExposure } from '@/core/tracking/track'
import { editedPost } from '@/store/post'
import {
  resetProductListWithSearchResult,
  setFetchingForFilterOrSortBy,
  setFetchingProductList,
  setFetchingProductListLoadMore,
  setProductList,
  setProductListEmptyForAddAll,
  setProductListError,
  setProductListHasMore,
  setRowsOf,
} from '@/store/product'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { ProductPage, ProductSearch } from '@/types/product'
import { sleep } from '@/utils/sleep'
import { askProducts, stopSearch } from './askProducts'
import { goToNewGuide } from './goToNewGuide'
import { joinProductPages } from './joinProductPages'

// These searches fill `state.product`: the store's feed, and whatever is picked for posts and the shop. Those of the same
// names in actions/store/ fill `state.kelpaStore`.

/** The one list that the store's feed and all lists to pick products from show; the newest of its searches fills it. */
const found: PagedList<ProductPage> = {
  name: 'product/productList',
  busy: isUp => dispatch => {
    dispatch(setFetchingProductList(isUp))
    if (!isUp) dispatch(setFetchingForFilterOrSortBy(false))
  },
  busyMore: setFetchingProductListLoadMore,
  failed: setProductListError,
  store: (page, cursor) => [
    setProductListHasMore(!!page.pagination.cursor),
    setProductList(page),
    ...(cursor ? [] : [setProductListEmptyForAddAll(page.allAddedToPost)]),
  ],
  next: ({ product }) => product.productListHasMore && product.productList.pagination?.cursor,
  join: ({ product }, page) => joinProductPages(product.productList, page),
}

export const stopSearchingProducts = () => stopSearch(found)

/** Loads further pages until there is a row to show, when all of a page's products are on the post already. */
export const goOnWhileEmpty = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  let tried: ReturnType<typeof found.next>
  for (let place = found.next(getState()); place && place !== tried; place = found.next(getState())) {
    if (getState().product.productList.data?.length) return
    tried = place
    await dispatch(loadMore(found))
  }
}

/** Searches for the list; `then` follows once it shows the answer. Gives why there is none. */
const search =
  (
    path: Parameters<typeof askProducts>[1],
    fields: Partial<ProductSearch>,
    then: (page: ProductPage) => void = () => {},
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { editorPosition, product } = getState()
    const postId = editorPosition.currentSearchPosition === 'ADD_PRODUCT_TO_POST' && editedPost(getState())?.id
    const params = { ...product.searchPageParams, ...product.searchParams, ...(postId && { postId }), ...fields }
    // What is recommended has no further pages, whatever its answer says.
    const onlyPage = path === 'recommend-by-post' ? [setProductListHasMore(false)] : []
    const rowsOf = { list: product.rowsOf.list, search: JSON.stringify([path, params]) }
    /** A link that was converted meanwhile may have filled the list. */
    const hasRows = () => getState().product.rowsOf.list === rowsOf.list
    const store = (page: ProductPage) =>
      hasRows() ? [...found.store(page), ...onlyPage, setRowsOf(rowsOf), () => then(page)] : []
    const failure = await dispatch(loadList({ ...found, store }, askProducts(found, path, params)))
    // Without an answer, rows of another search would look like one.
    const { productListError, rowsOf: shown } = getState().product
    if (productListError && hasRows() && shown.search !== rowsOf.search) dispatch(resetProductListWithSearchResult())
    await dispatch(goOnWhileEmpty())
    return failure
  }

/** Searches by keyword, filters and order. */
export const searchProduct = createAppAsyncThunk(
  'Product/searchProduct',
  async (_: undefined, { dispatch, getState }) => {
    const { rowsOf, searchProductListQuery: query } = getState().product
    const report = ({ pagination }: ProductPage) =>
      trackPageExposure(dispatch, {
        eventName: 'search_list_expo',
        spmCurr: 'vavorudi.search_list.lists',
        eventData: { keyword: query, res_num: pagination.total ?? 0 },
      })
    await dispatch(search('search', { query }, rowsOf.list === 'ProductList' ? report : undefined))
    dispatch(goToNewGuide('ProductList'))
  },
)

/** Searches for products that go with the cover of the post that is being edited. */
export const searchRecomend = createAppAsyncThunk(
  'Product/searchRecomend',
  async (_: undefined, { dispatch, getState }) => {
    const cover = editedPost(getState())?.cover.url
    await dispatch(search('recommend-by-post', { pageSize: 20, postImageUrls: cover ? [cover] : [] }))
    dispatch(goToNewGuide('BioSearchRecs'))
  },
)

/** Searches among the products that the creator has saved. */
export const searchMySaved = createAppAsyncThunk('Product/searchMySaved', async (_: undefined, { dispatch }) => {
  await dispatch(search('collection/search', {}))
  dispatch(goToNewGuide('BioSearchMySaved'))
})

/** Loads the next page of the list, whichever search has filled it. */
export const searchProductLoadMore = createAppAsyncThunk(
  'Product/searchProductLoadMore',
  (_: undefined, { dispatch }) => dispatch(loadMore(found)),
)

const SHORTEST_SCAN = 3000

interface PictureSearch {
  /** Opens the results, unless the creator closes the scan before. */
  open?: () => void
  /** When the scan began that the creator watches: it takes its time, however fast the answer comes. */
  startTime?: number
}

/** Searches for what the picture at `searchImageUrl` shows. Gives why nobody could tell. */
export const searchProductByPicture = createAppAsyncThunk(
  'Product/searchProductByPicture',
  async ({ open, startTime = 0 }: PictureSearch | undefined = {}, { dispatch, getState }) => {
    const { searchImageUrl, searchProductListQuery } = getState().product
    const fields = { query: searchProductListQuery, postImageUrls: [searchImageUrl] }
    let isFound = false
    const noteIt = () => {
      isFound = true
    }
    const failure = await dispatch(search('recommend-by-post', fields, noteIt))
    dispatch(goToNewGuide('VisualSearchListForBio'))
    if (!isFound || !open) return failure

    const rest = startTime + SHORTEST_SCAN - Date.now()
    if (rest > 0) await sleep(rest)
    if (!startTime || !getState().camera.isStopJump) open()
    return undefined
  },
)

/** Searches anew for the list of a screen, after its filters have changed or because it is refreshed. */
export const searchAgain = (route: string) => async (dispatch: AppDispatch) => {
  if (route === 'BioSearchRecs') await dispatch(searchRecomend())
  else if (route === 'BioSearchMySaved') await dispatch(searchMySaved())
  else if (route.startsWith('VisualSearchList')) await dispatch(searchProductByPicture())
  else await dispatch(searchProduct())
}
