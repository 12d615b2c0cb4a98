import { withSession } from '@/actions/account/withSession'
import { type AskOptions, type LoadedList, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get, removePendingRequestImmediately } from '@/core/client/client'
import { segment } from '@/core/client/segment'
import {
  resetProductTabListResult,
  setActivityId,
  setFetchingProductTabListLoadMore,
  setFetchingSecondTab,
  setSecondeTabsError,
  setSecondTabs,
  setTab,
  setTabId,
  type TabPage,
  tabKey,
} from '@/store/kelpaStore'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { Page } from '@/types/common'
import type { ActivityTab } from '@/types/floors'
import { activityTab } from '@/utils/answers/floors'
import { joinPages, pageOf } from '@/utils/answers/page'
import { product } from '@/utils/answers/product'
import { recordOf } from '@/utils/read'

const anyRows = pageOf(recordOf({ product }))

/** Without a product a row has nothing to show. */
const tabPage = (answer: unknown): TabPage => {
  const page = anyRows(answer)
  return { ...page, data: page.data.filter(row => row.product.sku.skuProductId) }
}

const activityPath = ({ kelpaStore }: RootState) => `/kelpa/v1/activitys/${segment(kelpaStore.activityId)}/tabs`

const openTab = (dispatch: AppDispatch) => void dispatch(getTabProducts())

const tabs: LoadedList<Page<ActivityTab>> = {
  name: 'kelpaStore/secondeTabs',
  busy: setFetchingSecondTab,
  failed: setSecondeTabsError,
  store: ({ data }) => [setSecondTabs(data), ...(data[0] ? [setTabId(data[0].id), openTab] : [])],
}

/** Loads the tabs of the activity that is open, and the first one's products. */
export const getSecondTabs = createAppAsyncThunk('KelpaStore/getSecondTabs', (_: undefined, { dispatch, getState }) =>
  dispatch(loadList(tabs, () => _get({ apiUrl: activityPath(getState()) }, pageOf(activityTab)))),
)

const FIRST_PAGE = { count: 16, page: 1 }

const tabProducts = (key: string): PagedList<TabPage, typeof FIRST_PAGE> => ({
  name: `kelpaStore/productTabList.${key}`,
  busy: fetchingTabProductList => setTab({ key, fetchingTabProductList }),
  busyMore: setFetchingProductTabListLoadMore,
  failed: productTabListError => setTab({ key, productTabListError }),
  store(productTabList, { count, page } = FIRST_PAGE) {
    const hasMore = (productTabList.pagination?.total ?? 0) > page * count
    return [
      setTab({
        key,
        productTabList,
        productTabListDone: true,
        productTabListHasMore: hasMore,
        searchTabPageParams: { count, page: hasMore ? page + 1 : page },
      }),
    ]
  },
  next: ({ kelpaStore }) => kelpaStore.productTabListHasMore[key] && kelpaStore.searchTabPageParams[key],
  join: ({ kelpaStore }, page) => joinPages(kelpaStore.productTabList[key] ?? {}, page),
})

/** Loads the products of the activity's open tab, unless it has them. */
export const getTabProducts = createAppAsyncThunk(
  'KelpaStore/getTabProducts',
  ({ refresh }: { refresh?: boolean } | undefined = {}, { dispatch, getState }) => {
    const { kelpaStore } = getState()
    const key = tabKey(kelpaStore)
    if (kelpaStore.fetchingTabProductList[key] || (kelpaStore.productTabList[key] && !refresh)) return
    const apiUrl = `${activityPath(getState())}/${segment(kelpaStore.tabId)}/products`
    const ask = (page = FIRST_PAGE, options?: AskOptions) => _get({ apiUrl, data: { ...page, ...options } }, tabPage)
    return dispatch(loadList(tabProducts(key), ask))
  },
)

export const getMoreTabProducts = createAppAsyncThunk(
  'KelpaStore/getMoreTabProducts',
  (tabId: ActivityTab['id'], { dispatch, getState }) =>
    dispatch(loadMore(tabProducts(tabKey({ ...getState().kelpaStore, tabId })))),
)

/** Begins a campaign's page without anything of another one. */
export const openActivity = (activityId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(resetListTrackMapAndPending())
  dispatch(resetProductTabListResult())
  dispatch(setActivityId(activityId))
  const isOpen = () => getState().kelpaStore.activityId === activityId
  const load = () => void (isOpen() && dispatch(getSecondTabs()))
  const fail = () => void (isOpen() && dispatch(setSecondeTabsError(true)))
  void dispatch(withSession(load, fail))
}

/** Leaves the state alone if another campaign has opened since. */
export const closeActivity = (activityId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { kelpaStore } = getState()
  if (kelpaStore.activityId !== activityId) return
  if (kelpaStore.fetchingSecondTab) {
    removePendingRequestImmediately([{ method: 'get', url: activityPath(getState()) }])
  }
  dispatch(resetProductTabListResult())
  dispatch(setActivityId(''))
}

/** Shows another tab; its products are asked for the first time. */
export const chooseTab = (tabId: string) => (dispatch: AppDispatch) => {
  dispatch(setTabId(tabId))
  void dispatch(getTabProducts())
}
