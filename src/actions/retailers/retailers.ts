import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import {
  setFetchingRetailersFloor,
  setFetchingRetailersList,
  setRetailersFloor,
  setRetailersFloorDone,
  setRetailersFloorError,
  setRetailersList,
  setRetailersListDone,
  setRetailersListError,
  setRetailersListHasMore,
  setSearchPageParams,
} from '@/store/retailers'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { Page } from '@/types/common'
import type { RetailerFloor } from '@/types/floors'
import type { Retailer } from '@/types/product'
import { retailerFloor } from '@/utils/answers/floors'
import { pageOf } from '@/utils/answers/page'
import { retailer } from '@/utils/answers/retailers'

const FIRST_PAGE = { page: 1, count: 15 }

const retailersList: LoadedList<Page<Retailer>> = {
  name: 'retailers/retailersList',
  busy: setFetchingRetailersList,
  failed: setRetailersListError,
  store(retailers) {
    const { total = 0, count = 0 } = retailers.pagination ?? {}
    const hasMore = count > 0 && total > count
    return [
      setRetailersList(retailers),
      setRetailersListDone(true),
      setRetailersListHasMore(hasMore),
      setSearchPageParams(hasMore ? { ...FIRST_PAGE, page: 2, hasMore } : FIRST_PAGE),
    ]
  },
}

/** Loads the first page of retailers. */
export const getRetailersList = createAppAsyncThunk(
  'Retailers/getRetailersList',
  (_: undefined, { dispatch, getState }) => {
    const { searchParams, searchRetailersListQuery } = getState().retailers
    const data = { ...searchParams, query: searchRetailersListQuery, ...FIRST_PAGE }
    return dispatch(loadList(retailersList, () => _get({ apiUrl: '/kelpa/v2/retailers', data }, pageOf(retailer))))
  },
)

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
