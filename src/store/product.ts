import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Category, ConvertAnswer, Product, ProductPage, ProductSearchParams } from '@/types/product'
import type { PickListName } from '@/utils/pickPops'
import { uniqueProducts } from '@/utils/uniqueProducts'
import { markRows, setIsCollect } from './heart'
import { setters } from './setters'

/** The most products that a post holds, and that go to the shop at once. */
export const MAX_SELECTED = 24

export const SORT_ENUM = {
  DEFAULT: 'SortTypeDefault',
  EARNINGS_HIGH_TO_LOW: 'SortTypeEarningsHighToLow',
  PRICE_HIGH_TO_LOW: 'SortTypePriceHighToLow',
  PRICE_LOW_TO_HIGH: 'SortTypePriceLowToHigh',
} as const

/** The orders to choose from; the one in force is `sort` of the list's search parameters. */
export const sortArr = [
  { value: SORT_ENUM.DEFAULT, label: 'Default' },
  { value: SORT_ENUM.EARNINGS_HIGH_TO_LOW, label: 'Earnings: high to low' },
  { value: SORT_ENUM.PRICE_HIGH_TO_LOW, label: 'Price: high to low' },
  { value: SORT_ENUM.PRICE_LOW_TO_HIGH, label: 'Price: low to high' },
]

export const INITIAL_SEARCH_PARAMS: ProductSearchParams = {
  attributes: [],
  brands: [],
  categoryIds: [],
  discount: [],
  filtration: 'Filtration',
  postId: 0,
  price: { min: 0, max: 0 },
  retailers: [],
  sort: SORT_ENUM.DEFAULT,
}

/** The screens that show the rows of `productList`: it serves one of them at a time. */
export type SharedList = PickListName | 'Product' | 'VisualSearchListForKelpaStore'

const noResult = {
  productList: {} as Partial<ProductPage>,
  /** How many of its rows are ticked. */
  productListCheckedCount: 0,
  /** Whatever was found is on the post already. */
  productListEmptyForAddAll: false,
}

const initialSearch = {
  ...noResult,
  /** The screen whose rows they are, and the search that they answer. */
  rowsOf: { list: '' as SharedList | '', search: '' },
  productListDone: false,
  productListError: false,
  searchProductListQuery: '',
  fetchingProductList: false,
  fetchingProductListLoadMore: false,
  searchParams: INITIAL_SEARCH_PARAMS,
  searchPageParams: { pageSize: 16, cursor: '', page: 1 as const },
}

const initialState = {
  ...initialSearch,
  productListHasMore: false,
  /** The list is searched anew for another filter, order or category, and shows no rows meanwhile. */
  fetchingForFilterOrSortBy: false,

  /** The picture that is searched for: its address, and the file on this device. */
  searchImageUrl: '',
  localSearchImageUrl: '',
  /** The category tab that the store shows; empty for all. */
  currentClickActionData: {} as Partial<Category>,

  currentEditProduct: {} as { data?: Product },
  /** The same with the creator's changes. */
  currentEditProductNext: {} as { data?: Product },
  /** 1 once the product of a converted link was added. */
  convertProductAddedCount: 0,

  searchProductHistoryList: {} as { queries?: { query: string; queryId: string }[] },
  searchProductHistoryListDone: false,
  fetchingSearchProductHistoryList: false,
}

type ProductState = typeof initialState

/** A converted product that is on the post already is ticked for good and doesn't count. */
export const isPicked = ({ checked, existInPost, from }: Product) => checked && !(existInPost && from === 'Converts')

/** Every change of the rows goes through here: the count never differs from the ticks. */
function showPage(state: ProductState, page: Partial<ProductPage>) {
  state.productList = page
  state.productListCheckedCount = page.data?.filter(isPicked).length ?? 0
}

export const productSlice = createSlice({
  name: 'Product',
  initialState,
  reducers: {
    ...setters(initialState),
    /** Before a search that has nothing to do with the last one, for the list of this screen. */
    resetSearchResult: (state, { payload: list }: PayloadAction<SharedList | ''>) => ({
      ...state,
      ...initialSearch,
      rowsOf: { list, search: '' },
    }),
    /** Before the same search with other parameters: it can still be filtered by the same. */
    resetProductListWithSearchResult(state) {
      const { categories, brands, retailers, price } = state.productList
      return { ...state, ...noResult, productList: { categories, brands, retailers, price } }
    },
    setProductList(state, { payload }: PayloadAction<Partial<ProductPage>>) {
      showPage(state, payload)
      state.productListDone = true
    },
    setProductItemChecked(state, { payload }: PayloadAction<{ index: number; value: boolean }>) {
      const row = state.productList.data?.[payload.index]
      if (row) row.checked = payload.value
      showPage(state, state.productList)
    },
    cleanProductItemChecked(state) {
      for (const row of state.productList.data ?? []) row.checked = false
      showPage(state, state.productList)
    },
    /** Fills the list with a converted product, followed by those that are recommended beside it. */
    setConvertedProducts(state, { payload }: PayloadAction<ConvertAnswer>) {
      const { data, existInPost, recommends, allRecommendInPost } = payload
      const converted = existInPost ? { ...data, existInPost, checked: true } : data
      // What looks like it may be the product itself.
      const similar = uniqueProducts([data, ...recommends]).filter(product => product !== data)
      const others = allRecommendInPost ? [] : similar
      showPage(state, { data: [converted, ...others], pagination: {}, allAddedToPost: allRecommendInPost })
      state.productListDone = true
      state.rowsOf = { list: 'BioConvertProductList', search: '' }
      state.productListHasMore = false
      state.convertProductAddedCount = 0
    },
    setSearchProductHistoryList(state, { payload }: PayloadAction<ProductState['searchProductHistoryList']>) {
      state.searchProductHistoryList = payload
      state.searchProductHistoryListDone = true
    },
  },
  extraReducers: builder =>
    builder.addCase(setIsCollect, (state, { payload: heart }) => {
      markRows(state.productList.data, heart, product => product)
    }),
})

export const {
  cleanProductItemChecked,
  resetProductListWithSearchResult,
  resetSearchResult,
  setConvertedProducts,
  setConvertProductAddedCount,
  setCurrentClickActionData,
  setCurrentEditProduct,
  setCurrentEditProductNext,
  setFetchingForFilterOrSortBy,
  setFetchingProductList,
  setFetchingProductListLoadMore,
  setFetchingSearchProductHistoryList,
  setLocalSearchImageUrl,
  setProductItemChecked,
  setProductList,
  setProductListEmptyForAddAll,
  setProductListError,
  setProductListHasMore,
  setRowsOf,
  setSearchImageUrl,
  setSearchParams,
  setSearchProductHistoryList,
  setSearchProductListQuery,
} = productSlice.actions
