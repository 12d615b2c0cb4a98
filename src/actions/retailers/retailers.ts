import { _get } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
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
import { retailerFloor } from '@/utils/answers/floors'
import { pageOf } from '@/utils/answers/page'
import { retailer } from '@/utils/answers/retailers'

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
      const data = { ...searchParams, query: searchRetailersListQuery, ...searchPageParams }
      const retailers = await _get({ apiUrl: '/kelpa/v2/retailers', data }, pageOf(retailer))
      if (newestLoad !== requestId) return // the list was reset and asked for anew
      const { total = 0, count = 0 } = retailers.pagination ?? {}
      const hasMore = count > 0 && Math.ceil(total / count) > searchPageParams.page
      dispatch(setRetailersList(retailers))
      dispatch(setRetailersListDone(true))
      dispatch(setRetailersListError(false))
      dispatch(setRetailersListHasMore(hasMore))
      if (hasMore) dispatch(setSearchPageParams({ ...searchPageParams, page: searchPageParams.page + 1, hasMore }))
    } catch (error) {
      requestFailure(error)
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
      const data = { page: 'RetailerPage', displayType: 'App' }
      const floors = await _get({ apiUrl: '/kelpa/v2/banner/banners', data }, pageOf(retailerFloor))
      dispatch(setRetailersFloor(floors.data))
      dispatch(setRetailersFloorDone(true))
    } catch (error) {
      requestFailure(error)
      dispatch(setRetailersFloorError(true))
    } finally {
      dispatch(setFetchingRetailersFloor(false))
    }
  },
)
