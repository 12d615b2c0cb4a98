import { _get } from '@/core/client'
import {
  setFetchingRetailersFloor,
  setRetailersFloor,
  setRetailersFloorDone,
  setRetailersFloorError,
} from '@/store/retailers'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { RetailerFloor } from '@/types/floors'

/** Loads the floors of the Retailers tab, one load at a time. */
export const getRetailersFloorData = createAppAsyncThunk(
  'Retailers/getRetailersList',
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
