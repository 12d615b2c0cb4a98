import { type LoadedList, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  setFetchingRetailersFloor,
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
import type { Retailer } from '@/types/product'
import { retailerFloor } from '@/utils/answers/floors'
import { joinPages, pageOf } from '@/utils/answers/page'
import { retailer } from '@/utils/answers/retailers'

const FIRST_PAGE: RootState['retailers']['searchPageParams'] = { page: 1, count: 15 }

const retailersList: PagedList<Page<Retailer>, typeof FIRST_PAGE> = {
  name: 'retailers/retailersList',
  busy: setFetchingRetailersList,
  busyMore: setFetchingRetailersListLoadMore,
  failed: setRetailersListError,
  store(retailers, { page } = FIRST_PAGE) {
    const { total = 0, count = 0 } = retailers.pagination ?? {}
    const hasMore = total > page * count && count > 0
    return [
      setRetailersList(retailers),
      setRetailersListDone(true),
      setRetailersListHasMore(hasMore),
      setSearchPageParams(hasMore ? { ...FIRST_PAGE, page: page + 1, hasMore } : FIRST_PAGE),
    ]
  },
  next: ({ retailers }) => retailers.retailersListHasMore && retailers.searchPageParams,
  join: ({ retailers }, page) => joinPages(retailers.retailersList, page),
}

/** Loads the first page of retailers. */
export const getRetailersList = createAppAsyncThunk(
  'Retailers/getRetailersList',
  (_: undefined, { dispatch, getState }) => {
    const { searchParams, searchRetailersListQuery } = getState().retailers
    const search = { ...searchParams, query: searchRetailersListQuery }
    const ask = (page = FIRST_PAGE) =>
      _get({ apiUrl: '/kelpa/v2/retailers', data: { ...search, ...page } }, pageOf(retailer))
    return dispatch(loadList(retailersList, ask))
  },
)

export const getRetailersListLoadMore = createAppAsyncThunk(
  'Retailers/getRetailersListLoadMore',
  (_: undefined, { dispatch }) => dispatch(loadMore(retailersList)),
)

export const retailersSortByItemChecked =
  ({ sort }: { sort: string }) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(setRetailersList({}))
    dispatch(setSearchParams({ ...getState().retailers.searchParams, sort }))
    void dispatch(getRetailersList())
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
