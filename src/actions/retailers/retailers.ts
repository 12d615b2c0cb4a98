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

let newestLoad = ''

/** Loads the page of retailers that is due; after a reset that is the first. */
export const getRetailersList = createAppAsyncThunk(
  'Retailers/getRetailersList',
  async (_: undefined, { dispatch, getState, requestId }) => {
    const { fetchingRetailersList, searchParams, searchPageParams, searchRetailersListQuery } = getState().retailers
    if (fetchingRetailersList) return
    newestLoad = requestId
    dispatch(setFetchingRetailersList(true))
    try {
      const answer = await _get<Page<Retailer>>({
        apiUrl: '/kelpa/v2/retailers',
        data: { ...searchParams, query: searchRetailersListQuery, ...searchPageParams },
      })
      if (newestLoad !== requestId) return // the list was reset and asked for anew
      const { total = 0, count = 0 } = answer.data.data.pagination ?? {}
      const hasMore = count > 0 && Math.ceil(total / count) > searchPageParams.page
      dispatch(setRetailersList(answer.data.data))
      dispatch(setRetailersListDone(true))
      dispatch(setRetailersListError(false))
      dispatch(setRetailersListHasMore(hasMore))
      if (hasMore) dispatch(setSearchPageParams({ ...searchPageParams, page: searchPageParams.page + 1, hasMore }))
    } catch {
      if (newestLoad === requestId) dispatch(setRetailersListError(true))
    } finally {
      if (newestLoad === requestId) dispatch(setFetchingRetailersList(false))
    }
  },
)

/** Loads the floors of the Retailers tab, one load at a time. */
export const getRetailersFloorData = createAppAsyncThunk(
  'Retailers/getRetailersFloorData',
  async (_: undefined, { dispatch, getState }) => {
    if (getState().retailers.fetchingRetailersFloor) return
    dispatch(setFetchingRetailersFloor(true))
    try {
      const answer = await _get<{ data?: RetailerFloor[] }>({
        apiUrl: '/kelpa/v2/banner/banners',
        data: { page: 'RetailerPage', displayType: 'App' },
      })
      dispatch(setRetailersFloor(answer.data.data.data ?? []))
      dispatch(setRetailersFloorDone(true))
    } catch {
      dispatch(setRetailersFloorError(true))
    } finally {
      dispatch(setFetchingRetailersFloor(false))
    }
  },
)
