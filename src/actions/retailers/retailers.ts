import { latestOnly } from '@/actions/latestOnly'
import { type AskOptions, type LoadedList, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { goToNewGuide } from '@/actions/product/goToNewGuide'
import { _get, _post } from '@/core/client/client'
import { trackClick } from '@/core/tracking/track'
import {
  setCurrentSelectRetailer,
  setFetchingRetailersFloor,
  setFetchingRetailersLinkSearch,
  setFetchingRetailersList,
  setFetchingRetailersListLoadMore,
  setRetailersFloor,
  setRetailersFloorDone,
  setRetailersFloorError,
  setRetailersList,
  setRetailersListDone,
  setRetailersListError,
  setRetailersListHasMore,
  setSearchPageParams,
  setSearchParams,
} from '@/store/retailers'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Page } from '@/types/common'
import type { RetailerFloor } from '@/types/floors'
import type { Retailer, RetailerPage } from '@/types/product'
import { retailerFloor } from '@/utils/answers/floors'
import { joinPages, pageOf } from '@/utils/answers/page'
import { retailer, retailerPage } from '@/utils/answers/retailers'
import { countOf } from '@/utils/retailerTerms'

const FIRST_PAGE: RootState['retailers']['searchPageParams'] = { page: 1, count: 15 }

const retailersList: PagedList<RetailerPage, typeof FIRST_PAGE> = {
  name: 'retailers/retailersList',
  busy: setFetchingRetailersList,
  busyMore: setFetchingRetailersListLoadMore,
  failed: setRetailersListError,
  store(retailers, { page } = FIRST_PAGE) {
    const { total = 0, count = 0, method } = retailers.pagination ?? {}
    const hasMore = total > page * count && count > 0
    return [
      setRetailersList(retailers),
      setRetailersListDone(true),
      setRetailersListHasMore(hasMore),
      setSearchPageParams(hasMore ? { ...FIRST_PAGE, page: page + 1, hasMore } : FIRST_PAGE),
      // A search may be answered with the matches of the other tab.
      ...(method ? [search({ method })] : []),
    ]
  },
  next: ({ retailers }) => retailers.retailersListHasMore && retailers.searchPageParams,
  join: ({ retailers }, page) => joinPages(retailers.retailersList, page),
}

/** Changes what the list is asked for. */
const search =
  (change: Partial<RootState['retailers']['searchParams']>) => (dispatch: AppDispatch, getState: () => RootState) =>
    dispatch(setSearchParams({ ...getState().retailers.searchParams, ...change }))

/** Loads the first page of retailers. */
export const getRetailersList = createAppAsyncThunk(
  'Retailers/getRetailersList',
  async (_: undefined, { dispatch, getState }) => {
    dispatch(search({ query: getState().retailers.searchRetailersListQuery }))
    const { searchParams } = getState().retailers
    const ask = (page = FIRST_PAGE, options?: AskOptions) =>
      _get({ apiUrl: '/kelpa/v2/retailers', data: { ...searchParams, ...page, ...options } }, retailerPage)
    await dispatch(loadList(retailersList, ask))
    dispatch(goToNewGuide('Retailers'))
  },
)

export const getRetailersListLoadMore = createAppAsyncThunk(
  'Retailers/getRetailersListLoadMore',
  (_: undefined, { dispatch }) => dispatch(loadMore(retailersList)),
)

export const retailersSortByItemChecked =
  ({ sort }: { sort: string }) =>
  (dispatch: AppDispatch) => {
    dispatch(search({ sort }))
    void dispatch(getRetailersList())
  }

const TAB_EVENTS = {
  Percentage: { eventName: 'retailer_rate', spmCurr: 'vavorudi.retailer.type_rate' },
  Amount: { eventName: 'type_amount', spmCurr: 'vavorudi.retailer.type_amount' },
}

/** Shows the retailers that pay a share of the price, or those that pay an amount. */
export const clickRetailersTab = (method: Retailer['method']) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { retailersList: held, searchParams, searchRetailersListQuery: query } = getState().retailers
  const isFoundEmpty = query !== '' && query === searchParams.query && !countOf(held, method)
  dispatch(search({ method, sort: 'DEFAULT' }))
  if (isFoundEmpty) {
    const nothing = { data: [], pagination: { ...held.pagination, method } }
    void dispatch(loadList(retailersList, async () => nothing))
    return
  }
  void dispatch(getRetailersList())
  trackClick(dispatch, TAB_EVENTS[method])
}

const floors: LoadedList<Page<RetailerFloor>> = {
  name: 'retailers/retailersFloor',
  busy: setFetchingRetailersFloor,
  failed: setRetailersFloorError,
  store: ({ data }) => [setRetailersFloor(data), setRetailersFloorDone(true)],
}

/** Loads the floors of the Retailers tab. */
export const getRetailersFloorData = createAppAsyncThunk(
  'Retailers/getRetailersFloorData',
  (_: undefined, { dispatch }) => {
    const data = { page: 'RetailerPage', displayType: 'App' }
    return dispatch(loadList(floors, () => _get({ apiUrl: '/kelpa/v2/banner/banners', data }, pageOf(retailerFloor))))
  },
)

const linkSearch: LoadedList<Page<Retailer>> = {
  name: 'retailers/currentSelectRetailer',
  busy: setFetchingRetailersLinkSearch,
  store: ({ data: [item] }) => [setCurrentSelectRetailer({ item })],
}

const shop = latestOnly()

/** Lets go of the retailer whose shop was open, or is still looked for. */
export const leaveShop = () => (dispatch: AppDispatch) => {
  shop.stop()
  dispatch(setCurrentSelectRetailer({}))
}

/** Picks the retailer that a link leads to. */
export const getRetailersLinkSearch = createAppAsyncThunk(
  'Retailers/getRetailersLinkSearch',
  ({ link }: { link: string }, { dispatch }) => {
    const request = { apiUrl: '/kelpa/v2/retailers/search', link, signal: shop.begin() }
    return dispatch(loadList(linkSearch, () => _post(request, pageOf(retailer))))
  },
)
