import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id, Page } from '@/types/common'
import type { ActivityTab, StoreFloor } from '@/types/floors'
import type { Category, Product, ProductPage } from '@/types/product'
import type { PRODUCT_DETAIL_FROM } from './editorPosition'
import { markProduct, markRows, setIsCollect } from './heart'
import { INITIAL_SEARCH_PARAMS } from './product'
import { setters } from './setters'

export type NumberedFloor = StoreFloor & { floorType: 'floor'; floorIndex: number }

/** A product as a list opened it. */
export interface OpenedProduct {
  item: Product & {
    /** Whether its shop can be shown inside the app; missing until the services have told. */
    inAppBrowser?: boolean
  }
  index: number
  from: keyof typeof PRODUCT_DETAIL_FROM
}

/** What a product's page shows. */
export interface RecommendEntry {
  productItem: OpenedProduct
  /** Empty until the recommendations are there. */
  recommendData: Partial<Page<Product>>
  /** They could not be loaded. */
  hasFailed?: boolean
  openedAt: number
}

/** Products that keep what was recommended beside them; others load it again when their page is in front. */
const RECOMMENDED = 20

/** An activity's tabs keep their products under `tabKey`. */
export type TabPage = Page<{ product: Product }>
export const tabKey = ({ activityId, tabId }: { activityId: Id; tabId: Id }) => activityId + tabId

const initialTabLists = {
  productTabList: {} as Record<string, TabPage>,
  productTabListDone: {} as Record<string, boolean>,
  productTabListError: {} as Record<string, boolean>,
  productTabListHasMore: {} as Record<string, boolean>,
  fetchingTabProductList: {} as Record<string, boolean>,
  /** The page that comes next. */
  searchTabPageParams: {} as Record<string, { count: number; page: number }>,
}
type TabLists = typeof initialTabLists

const initialTabs = {
  ...initialTabLists,
  secondeTabs: [] as ActivityTab[],
  secondeTabsDone: false,
  secondeTabsError: false,
  fetchingProductTabListLoadMore: false,
}

const initialSearch = {
  productList: {} as Partial<ProductPage>,
  productListDone: false,
  productListError: false,
  productListHasMore: false,
  fetchingProductList: false,
  fetchingProductListLoadMore: false,
  kelpaStoreSearchProductListQuery: '',
}

const initialSaved = {
  kelpaStoreMySavedList: {} as Partial<ProductPage>,
  kelpaStoreMySavedListDone: false,
  kelpaStoreMySavedListError: false,
  kelpaStoreMySavedListHasMore: false,
  fetchingKelpaStoreMySavedList: false,
  fetchingKelpaStoreMySavedListLoadMore: false,
  kelpaStoreMySavedListSearchParams: INITIAL_SEARCH_PARAMS,
}

const initialState = {
  ...initialTabs,
  ...initialSearch,
  kelpaStoreSearchParams: INITIAL_SEARCH_PARAMS,
  ...initialSaved,
  /** A new sort order or category is being applied to the results or to the saved products. */
  fetchingForFilterOrSortBy: false,
  kelpaStoreCategoryList: {} as { data?: Category[] },
  kelpaStoreCategoryListDone: false,
  kelpaStoreCategoryListError: false,
  fetchingKelpaStoreCategoryList: false,
  floorList: {} as { data?: NumberedFloor[] },
  floorListDone: false,
  hasFloor: false,
  fetchingFloorList: false,
  /** Its title heads the products below the floors. */
  waterfullRule: {} as { title?: string },
  recommendMap: {} as Record<Id, RecommendEntry>,
  fetchingRecommendProductList: false,
  activityId: '',
  tabId: '',
  fetchingSecondTab: false,
}

const { setKelpaStoreSearchProductListQuery, setKelpaStoreSearchParams, ...otherSetters } = setters(initialState)

export const kelpaStoreSlice = createSlice({
  name: 'KelpaStore',
  initialState,
  reducers: {
    ...otherSetters,
    setSearchParams: setKelpaStoreSearchParams,
    setSearchProductListQuery: setKelpaStoreSearchProductListQuery,
    setSecondTabs(state, { payload }: PayloadAction<ActivityTab[]>) {
      state.secondeTabs = payload
      state.secondeTabsDone = true
    },
    setProductList(state, { payload }: PayloadAction<Partial<ProductPage>>) {
      state.productList = payload
      state.productListDone = true
    },
    setFloorList(state, { payload }: PayloadAction<typeof initialState.floorList>) {
      state.floorList = payload
      state.floorListDone = true
    },
    resetSearchResultWithSearchParams: state => ({ ...state, ...initialSearch }),
    resetKelpaStoreMySavedList: state => ({ ...state, ...initialSaved }),
    resetProductTabListResult: state => ({ ...state, ...initialTabs }),
    setTab(
      state,
      {
        payload: { key, ...changes },
      }: PayloadAction<{ key: string } & { [List in keyof TabLists]?: TabLists[List][string] }>,
    ) {
      for (const [list, value] of Object.entries(changes)) state[list as keyof TabLists][key] = value
    },
    resetRecommendProductList(state) {
      state.fetchingRecommendProductList = false
      state.recommendMap = {}
    },
    removeSavedProduct({ kelpaStoreMySavedList: list }, { payload }: PayloadAction<Id>) {
      const rest = list.data?.filter(({ sku }) => sku.skuProductId !== payload)
      if (rest?.length === list.data?.length) return
      list.data = rest
      if (list.collectTotal) list.collectTotal--
    },
    openEntry({ recommendMap }, { payload }: PayloadAction<OpenedProduct & { openedAt: number }>) {
      const { openedAt, ...productItem } = payload
      const key = productItem.item.sku.skuProductId
      // The page of the same product may lie further down: it keeps its recommendations until the new ones are there.
      recommendMap[key] = { productItem, recommendData: recommendMap[key]?.recommendData ?? {}, openedAt }
      const newestFirst = Object.values(recommendMap).sort((one, other) => other.openedAt - one.openedAt)
      for (const entry of newestFirst.slice(RECOMMENDED)) entry.recommendData = {}
    },
    setEntryFailed({ recommendMap }, { payload }: PayloadAction<{ key: Id; hasFailed: boolean }>) {
      const entry = recommendMap[payload.key]
      if (entry) entry.hasFailed = payload.hasFailed
    },
    fillEntry(
      { recommendMap },
      { payload }: PayloadAction<{ key: Id; inAppBrowser: boolean; recommendData: Page<Product> }>,
    ) {
      const entry = recommendMap[payload.key]
      if (!entry) return
      entry.productItem.item.inAppBrowser = payload.inAppBrowser
      entry.recommendData = payload.recommendData
    },
  },
  extraReducers: builder =>
    builder.addCase(setIsCollect, (state, { payload: heart }) => {
      markRows(state.productList.data, heart, product => product)
      markRows(state.kelpaStoreMySavedList.data, heart, product => product)
      for (const { products } of state.floorList.data ?? []) markRows(products, heart, row => row.data)
      for (const { data } of Object.values(state.productTabList)) markRows(data, heart, row => row.product)
      for (const { productItem, recommendData } of Object.values(state.recommendMap)) {
        markProduct(productItem.item, heart)
        markRows(recommendData.data, heart, product => product)
      }
    }),
})

export const {
  fillEntry,
  openEntry,
  removeSavedProduct,
  resetKelpaStoreMySavedList,
  resetProductTabListResult,
  resetRecommendProductList,
  resetSearchResultWithSearchParams,
  setActivityId,
  setEntryFailed,
  setFetchingFloorList,
  setFetchingForFilterOrSortBy,
  setFetchingKelpaStoreCategoryList,
  setFetchingKelpaStoreMySavedList,
  setFetchingKelpaStoreMySavedListLoadMore,
  setFetchingProductList,
  setFetchingProductListLoadMore,
  setFetchingProductTabListLoadMore,
  setFetchingRecommendProductList,
  setFetchingSecondTab,
  setFloorList,
  setHasFloor,
  setKelpaStoreCategoryList,
  setKelpaStoreCategoryListDone,
  setKelpaStoreCategoryListError,
  setKelpaStoreMySavedList,
  setKelpaStoreMySavedListDone,
  setKelpaStoreMySavedListError,
  setKelpaStoreMySavedListHasMore,
  setKelpaStoreMySavedListSearchParams,
  setProductList,
  setProductListError,
  setProductListHasMore,
  setSearchParams,
  setSearchProductListQuery,
  setSecondeTabsError,
  setSecondTabs,
  setTab,
  setTabId,
  setWaterfullRule,
} = kelpaStoreSlice.actions
