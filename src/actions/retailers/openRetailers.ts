import { withSession } from '@/actions/account/withSession'
import {
  resetRetailersList,
  setRetailersListError,
  setSearchParams,
  setSearchRetailersListQuery,
} from '@/store/retailers'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { Retailer } from '@/types/product'
import { getRetailersList } from './retailers'

interface Wanted {
  query?: string
  method?: Retailer['method']
}

const loadRetailers =
  ({ query = '', method = 'Percentage' }: Wanted) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(resetRetailersList())
    dispatch(setSearchRetailersListQuery(query))
    dispatch(setSearchParams({ ...getState().retailers.searchParams, method }))
    dispatch(resetListTrackMapAndPending())
    const load = () => void dispatch(getRetailersList())
    void dispatch(withSession(load, () => dispatch(setRetailersListError(true))))
  }

/** Loads the list for a visit: all retailers, or what the search page below it looks for. */
export const openRetailers = () => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(loadRetailers({ query: getState().retailers.searchRetailersFloorQuery }))

/** Loads all of the tab in view afresh. */
export const refreshRetailers = () => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(loadRetailers({ method: getState().retailers.searchParams.method }))
